import { firstLink } from './firstLink';

export const restartApp = (): void => void firstLink.keep().finally(() => location.reload());
