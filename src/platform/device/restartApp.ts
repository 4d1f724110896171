import RNRestart from 'react-native-restart';
import { firstLink } from './firstLink';

/** Android writes the next run's layout direction a tenth of a second after it is told, and a restart ends the process. */
const writingTime = 300;

/** A real restart: the layout direction only changes with a new process. */
export const restartApp = (): void => {
  const waiting = firstLink.next;
  setTimeout(() => {
    // What has opened meanwhile goes with the process.
    firstLink.next ??= waiting;
    firstLink.keep().finally(() => RNRestart.restart());
  }, writingTime);
};
