import type { ScreenRoutes } from './navigatorTree';
import type { RouteNames } from './RouteNames';

/**
 * What each screen is opened with. The rows stand in `src/screens/ScreenParams.ts`, as they name types of the rooms
 * above this one.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled there
export interface ScreenParams {}

/** Going to one of these shows the screen that is open in it. */
type ContainerName = (typeof RouteNames)[
  | 'onBoarding'
  | 'app'
  | 'homeStack'
  | 'shopStack'
  | 'basketStack'
  | 'favouritesStack'
  | 'myAccountStack'];

/** A name that leads somewhere. */
export type RouteName = keyof ScreenRoutes | ContainerName;

export type ParamsOf<Screen> = Screen extends keyof ScreenParams
  ? ScreenParams[Screen]
  : Record<string, never>;
type ParamsAt<Name> = ParamsOf<Name extends keyof ScreenRoutes ? ScreenRoutes[Name] : undefined>;
type Demanding<Name> = Name extends unknown
  ? Record<never, never> extends ParamsAt<Name>
    ? never
    : Name
  : never;

/** A route that can be gone to by its name alone. */
export type PlainRoute = Exclude<RouteName, Demanding<RouteName>>;

/**
 * The end of a call that goes to a route: its screen's parameters, which may be missing where it needs none. For a
 * name that is no route the compiler takes all of them; it then complains about the name, not about parameters.
 */
export type Handed<Name extends RouteName> = RouteName extends Name
  ? [params?: undefined]
  : [Demanding<Name>] extends [never]
    ? [params?: ParamsAt<Name>]
    : [params: ParamsAt<Name>];
