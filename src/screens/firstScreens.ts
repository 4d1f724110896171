import { blockingScreens } from './blocking/blockingScreens';
import { LaunchScreen } from './onboarding/LaunchScreen';

/** These come with the first script: they must show when nothing more can be fetched. */
export const firstScreens = { LaunchScreen: () => LaunchScreen, ...blockingScreens };
