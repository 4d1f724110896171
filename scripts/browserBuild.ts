import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';
import appConfig from '../app.config.js';
import { programOf } from './programOf';

/** `WEB_ROOT` names another place, for whoever works beside somebody else. */
export const webRoot = process.env.WEB_ROOT ?? 'dist/web';
const mark = join(webRoot, '.sources');

/** What the browser app is made of, as one fingerprint. */
function sources(): string {
  const hash = createHash('sha256');
  const add = (path: string): void => {
    if (!existsSync(path)) return;
    if (statSync(path).isDirectory()) for (const name of readdirSync(path).sort()) add(join(path, name));
    else if (!/\.test\.tsx?$/.test(path)) hash.update(path).update(readFileSync(path));
  };
  for (const path of [
    'index.ts',
    'src',
    'public',
    'app.config.js',
    'metro.config.js',
    'tsconfig.json',
    'package-lock.json',
  ])
    add(path);
  return hash.digest('hex');
}

const settingNames = new Set(Object.keys(appConfig.extra?.settings ?? {}));

/** A browser gets its settings with the served page: none may end up in the bundle that everybody can read. */
const browserEnvironment = (): NodeJS.ProcessEnv => {
  const env: NodeJS.ProcessEnv = { ...process.env, EXPO_NO_DOTENV: '1' };
  for (const name of settingNames) delete env[name];
  return env;
};

/** A tenth of the time that the best quality takes, for a tenth more bytes. */
const brotli = { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } };

/** Lays compressed copies beside scripts and fonts, which the server prefers: a third of the way on a slow line. */
function compress(folder: string): void {
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' }))
    if (/\.(js|ttf)$/.test(name)) {
      const file = join(folder, name);
      const content = readFileSync(file);
      writeFileSync(`${file}.br`, brotliCompressSync(content, brotli));
      writeFileSync(`${file}.gz`, gzipSync(content));
    }
}

/** Metro has the page begin with what several late pieces share. The app fetches it with the first of them instead. */
function putOffSharedCode(folder: string): void {
  const page = join(folder, 'index.html');
  const script = /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/;
  writeFileSync(page, readFileSync(page, 'utf8').replace(script, '<meta name="shared-code" content="$1">'));
}

/** Exports one platform's bundle of the app, or of the project in another folder. */
export function exportBundle(platform: 'web' | 'ios' | 'android', folder: string, project = '.'): void {
  const env = platform === 'web' ? browserEnvironment() : process.env;
  console.log(`Building ${folder} …`);
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [programOf('expo'), 'export', '--platform', platform, '--output-dir', resolve(folder)],
    {
      cwd: project,
      encoding: 'utf8',
      env: { ...env, CI: '1', EXPO_NO_TELEMETRY: '1' },
    },
  );
  if (status !== 0) throw new Error(`The ${platform} bundle could not be built:\n${stdout}${stderr}`);
  if (platform !== 'web') return;
  putOffSharedCode(folder);
  compress(folder);
}

/** Builds the browser app when its sources have changed. */
export function ensureBrowserBuild(): void {
  const wanted = sources();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return;
  exportBundle('web', webRoot);
  writeFileSync(mark, wanted);
}
