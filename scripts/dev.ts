import { spawn } from 'node:child_process';
import { outbox } from '../sandbox/outbox';
import { createSandbox } from '../sandbox/server';
import { askedApp } from './askedApp';
import { programOf } from './programOf';

const { CONCEPT, REGION, ENV, SCHEME = 'debug', PORT = '8080', ...env } = process.env;
const bundlerPort = String(Number(PORT) + 1);

/** Hot reload: the bundler makes the app, the sandbox plays the services, all from one address. */
const bundler = spawn(process.execPath, [programOf('expo'), 'start', '--web', '--port', bundlerPort], {
  stdio: 'inherit',
  env: { ...env, BROWSER: 'none', EXPO_NO_TELEMETRY: '1' },
});
bundler.on('exit', (code) => process.exit(code ?? 0));
process.on('exit', () => bundler.kill());

outbox.on('message', console.log);
createSandbox({
  settings: { ...askedApp, SCHEME },
  webRoot: '',
  bundler: `http://127.0.0.1:${bundlerPort}`,
})
  .listen({ port: Number(PORT), host: '127.0.0.1' })
  .then((address) => console.log(`\nOpen ${address}`));
