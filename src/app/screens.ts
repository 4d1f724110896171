import type { ComponentType } from 'react';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { ScreenName } from '#/navigation/navigatorTree';
import { NotHereYetScreen } from '#/screens/NotHereYetScreen';

// biome-ignore lint/suspicious/noExplicitAny: every screen tells its own parameters
type Screen = ComponentType<ScreenProps<any>>;

/** The screens that are there. A screen's module runs when it is first opened. */
const finished = {} satisfies Partial<Record<ScreenName, () => Screen>>;

type LaterScreen = Exclude<ScreenName, keyof typeof finished>;

/** What the shop still lacks: opening one of these says so. */
const later: readonly LaterScreen[] = [];

export const screens = {
  ...Object.fromEntries(later.map((name) => [name, () => NotHereYetScreen])),
  ...finished,
} as Readonly<Record<ScreenName, () => Screen>>;
