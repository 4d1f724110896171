/**
 * The app in an Android emulator or iPhone simulator, against the sandbox that `npm start` runs beside it:
 * `npm run phone android` or `npm run phone ios`, with the options of `expo run`. `SANDBOX_HOST` is for real phones.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { completeSettings } from '../sandbox/settings';
import { askedApp } from './askedApp';

const { PORT = '8080', SANDBOX_HOST, ...env } = process.env;
const [platform = 'android', ...options] = process.argv.slice(2);

/** `0.0.0.0` opens the sandbox to all machines, but is the address of none. */
const named = SANDBOX_HOST === '0.0.0.0' ? '' : SANDBOX_HOST;
/** The iPhone's simulator shares this machine's network; Android's emulator has a name for it. */
const host = named || (platform === 'android' ? '10.0.2.2' : '127.0.0.1');
// Sharing with sibling apps takes a signed app.
const given = { ...askedApp, APP_GROUPS: '' };

const run = (...command: string[]): void => {
  const { status } = spawnSync('npx', ['expo', ...command], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    // The settings for a store stay out of it.
    env: { ...env, EXPO_NO_DOTENV: '1', ...completeSettings(given, `http://${host}:${PORT}`) },
  });
  if (status !== 0) process.exit(status ?? 1);
};

/** Prebuild makes the project anew, and Git knows nothing of it: a signing key would be lost for good. */
const ownKey =
  platform === 'android' &&
  existsSync('android') &&
  readdirSync('android', { recursive: true, encoding: 'utf8' }).find(
    (file) => /\.(jks|keystore|p12|pfx)$/i.test(file) && file !== join('app', 'debug.keystore'),
  );
if (ownKey) {
  console.error(`android/ is made anew, which would delete the key android/${ownKey}: move it out first`);
  process.exit(1);
}

run('prebuild', '--no-install', '--platform', platform);
run(`run:${platform}`, ...options);
