import type { ComponentType } from 'react';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { ScreenName } from '#/navigation/navigatorTree';
import type { ParamsOf } from '#/navigation/ScreenParams';

// biome-ignore lint/suspicious/noExplicitAny: every screen tells its own parameters
export type Screen = ComponentType<ScreenProps<any>>;

/** The screens of one area, by the navigator's names. A screen's module runs when it is first opened. */
export type AreaScreens = {
  readonly [Name in ScreenName]?: () => ComponentType<ScreenProps<ParamsOf<Name>>>;
};
