import { shopper } from '../sandbox/customers';
import { askedApp } from './askedApp';
import { ensureBrowserBuild, webRoot } from './browserBuild';
import { openSandbox } from './openSandbox';

ensureBrowserBuild();
openSandbox({ settings: askedApp, webRoot }).then((address) => {
  console.log(`\nOpen     ${address}`);
  console.log(`Sign in  ${shopper.email} / ${shopper.password}`);
});
