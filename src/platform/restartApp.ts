import RNRestart from 'react-native-restart';

/** A real restart: the layout direction only changes with a new process. */
export const restartApp = (): void => RNRestart.restart();
