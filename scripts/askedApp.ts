import { appIdentity } from '../src/platform/settings/appIdentity';

function readAskedApp(): ReturnType<typeof appIdentity> {
  try {
    return appIdentity(process.env);
  } catch (error) {
    console.error((error as Error).message);
    process.exit(1);
  }
}

/** The app that the shell's variables ask for. When there is none, the script ends before it builds anything. */
export const askedApp = readAskedApp();
