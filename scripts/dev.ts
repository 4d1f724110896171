import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { createInterface } from 'node:readline';
import { askedApp } from './askedApp';
import { openSandbox, port } from './openSandbox';
import { programOf } from './programOf';
import { tellChanges } from './tellChanges';

// With `CI` the bundler would not reload.
const { CI, CONCEPT, REGION, ENV, SCHEME = 'debug', PORT, ...env } = process.env;
const bundlerPort = port + 1;

const answers = (host: string): Promise<boolean> =>
  new Promise((resolve) => {
    connect(bundlerPort, host)
      .on('connect', () => resolve(true))
      .on('error', () => resolve(false));
  });

/** Hot reload: the bundler makes the app, the sandbox plays the services, all from one address. */
async function main(): Promise<void> {
  const address = await openSandbox({
    settings: { ...askedApp, SCHEME },
    webRoot: '',
    bundler: `http://127.0.0.1:${bundlerPort}`,
  });
  // The bundler would take another port, where the shop does not look for it.
  if ((await answers('127.0.0.1')) || (await answers('::1'))) {
    console.error(
      `Port ${bundlerPort} is taken, and the bundler needs it: name another one than ${port} in PORT`,
    );
    process.exit(1);
  }
  tellChanges();
  const bundler = spawn(
    process.execPath,
    [programOf('expo'), 'start', '--web', '--port', String(bundlerPort)],
    {
      // In a terminal it would show its own address, where the shop finds no services.
      stdio: ['ignore', 'pipe', 'inherit'],
      env: {
        ...env,
        ...(process.stdout.isTTY && process.stdout.hasColors() && { FORCE_COLOR: '1' }),
        NODE_ENV: 'development',
        BROWSER: 'none',
        EXPO_NO_TELEMETRY: '1',
        // In a folder inside another project it would look for the packages there.
        EXPO_NO_METRO_WORKSPACE_ROOT: '1',
        // Where many files change at once, the bundler forgets pieces that the page loads late.
        EXPO_NO_METRO_LAZY: '1',
      },
    },
  );
  createInterface(bundler.stdout).on('line', (line) =>
    console.log(line.replace('Waiting on', 'Open').replaceAll(`http://localhost:${bundlerPort}`, address)),
  );
  bundler.on('exit', (code) => process.exit(code || 1));
  // At once: with nobody left to read its lines it would end with a long error.
  process.on('exit', () => bundler.kill('SIGKILL'));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => process.exit());
}

main();
