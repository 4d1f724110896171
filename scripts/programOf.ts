import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/**
 * The script behind a package's first command, for Node to run. On Windows `npx` is itself a script that only a shell
 * finds, and a shell breaks a path with a blank in two.
 */
export function programOf(name: string): string {
  const manifest = require.resolve(`${name}/package.json`);
  const { bin } = JSON.parse(readFileSync(manifest, 'utf8'));
  return join(dirname(manifest), typeof bin === 'string' ? bin : Object.values<string>(bin)[0]);
}
