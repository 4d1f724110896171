import { watch } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

const sandbox = resolve('sandbox');

/**
 * Says so when a file has changed that the sandbox has read at its start, such as a price, or the app's configuration.
 *
 * Each folder is watched by itself: of one that is watched with all below it, Node 20 on Linux tells an editor's first
 * save only, as a new file takes the old one's place.
 */
export function tellChanges(): void {
  const read = new Set(Object.keys(require.cache).filter((file) => !file.includes('node_modules')));
  let soon: NodeJS.Timeout | undefined;
  const tell = (folder: string, name: string): void => {
    // A new service counts, a test or an editor's own copy does not.
    const isOfSandbox = folder.startsWith(sandbox) && /^\w+\.(ts|js|css)$/.test(name);
    const file = join(folder, name);
    if (!isOfSandbox && !read.has(file)) return;
    clearTimeout(soon);
    soon = setTimeout(() => {
      const change = `${relative('', file)} has changed.`;
      console.log(`${change} The sandbox takes it up when npm run dev starts again; then reload the page`);
    }, 200);
  };
  // Windows tells a folder's end as an error.
  for (const folder of new Set([...read].map(dirname)))
    watch(folder, (_event, name) => tell(folder, name ?? '')).on('error', () => undefined);
}
