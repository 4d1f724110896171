import { AppState, type AppStateStatus } from 'react-native';

export const watchAppState = (listener: (state: AppStateStatus) => void): (() => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

export const isAppActive = (): boolean => AppState.currentState === 'active';
