// Plain JavaScript: it runs before anything is installed.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

// The bundler loads modules by `require`, which a Node that is too old refuses in words that nobody understands.
if (!process.features.require_module) {
  const { engines } = JSON.parse(readFileSync('package.json', 'utf8'));
  console.error(`The shop needs Node ${engines.node}. This is ${process.version}.`);
  process.exit(1);
}

// All packages, also where an .npmrc or the shell asks for a server's only, and in a folder inside another project.
const install = ['ci', '--include=dev', '--include=optional', '--no-workspaces', '--no-audit', '--no-fund'];
const mark = 'node_modules/.installed';
const wanted = createHash('sha256')
  .update(readFileSync('package-lock.json'))
  .update(`${install}`)
  .digest('hex');

if (!existsSync(mark) || readFileSync(mark, 'utf8') !== wanted) {
  console.log('Installing the packages …');
  const { status } = spawnSync('npm', [...install, '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    console.error('The packages could not be installed: see the lines above.');
    process.exit(1);
  }
  writeFileSync(mark, wanted);
}
