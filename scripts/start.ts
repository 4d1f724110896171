import { shopper } from '../sandbox/customers';
import { outbox } from '../sandbox/outbox';
import { createSandbox } from '../sandbox/server';
import { askedApp } from './askedApp';
import { ensureBrowserBuild, webRoot } from './browserBuild';

const { PORT = '8080', SANDBOX_HOST } = process.env;

ensureBrowserBuild();
outbox.on('message', console.log);
createSandbox({ settings: askedApp, webRoot })
  .listen({ port: Number(PORT), host: SANDBOX_HOST || '127.0.0.1' })
  .then(
    (address) => {
      console.log(`\nOpen     ${address}`);
      console.log(`Sign in  ${shopper.email} / ${shopper.password}`);
    },
    (error: NodeJS.ErrnoException) => {
      console.error(error.code === 'EADDRINUSE' ? `Port ${PORT} is taken: name another one in PORT` : error);
      process.exit(1);
    },
  );
