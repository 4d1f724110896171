import {
  createNavigationContainerRef,
  getFocusedRouteNameFromRoute,
  NavigationContainer,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
import { type ComponentType, useEffect, useMemo, useRef } from 'react';
import { DeeplinkHandler } from '#/links/DeeplinkHandler';
import { toAppNavigation } from '#/navigation/AppNavigation';
import { isShopOpen } from '#/navigation/isShopOpen';
import { NavigationService } from '#/navigation/NavigationService';
import { type Container, navigatorTree, type ScreenName } from '#/navigation/navigatorTree';
import { RouteNames } from '#/navigation/RouteNames';
import type { NavigationTreeState } from '#/navigation/resolveNavigation';
import { withUndrawn } from '#/navigation/withUndrawn';
import { onHardwareBack } from '#/platform/device/backButton';
import { layoutDirection } from '#/platform/look/direction';
import { createCardStack } from '#/platform/views/createCardStack';
import { createPlainStack } from '#/platform/views/createPlainStack';
import { NamedScreen } from './NamedScreen';
import { ScreenBoundary } from './ScreenBoundary';
import { createTabNavigator } from './tabBar/createTabNavigator';

interface LibraryProps {
  readonly navigation: NavigationProp<ParamListBase>;
  readonly route: RouteProp<ParamListBase>;
}

/** A screen under the app's own navigation, made when it is first opened. */
const drawn = new Map<ScreenName, ComponentType<LibraryProps>>();
function componentOf(name: ScreenName): ComponentType<LibraryProps> {
  const known = drawn.get(name);
  if (known) return known;
  const component = ({ navigation: handle, route: { key, name: routeName, params } }: LibraryProps) => {
    const navigation = useMemo(() => toAppNavigation(handle, key), [handle, key]);
    const route = useMemo(() => ({ key, name: routeName, params: params ?? {} }), [key, routeName, params]);
    return (
      <ScreenBoundary name={name} navigation={navigation}>
        <NamedScreen name={name} navigation={navigation} route={route} />
      </ScreenBoundary>
    );
  };
  drawn.set(name, component);
  return component;
}

// biome-ignore lint/suspicious/noExplicitAny: navigators take no properties, screens those of the library
type Drawn = ComponentType<any>;

/** A pull at a modal closes the screen that is open in it: the modal is as still as that one. */
function isStill(route: Container['routes'][number], entry: RouteProp<ParamListBase>): boolean {
  if (!('child' in route)) return route.isStill;
  const open = getFocusedRouteNameFromRoute(entry);
  return route.child.routes.some((inner) => inner.name === open && 'isStill' in inner && inner.isStill);
}

function buildNavigator(container: Container): Drawn {
  const children = container.routes.map((route) => {
    const nested = 'child' in route ? buildNavigator(route.child) : undefined;
    return {
      name: route.name,
      getComponent: (): Drawn => nested ?? componentOf((route as { screen: ScreenName }).screen),
      // Where a swipe closes screens is left to the library: on Android it would be a pull downwards.
      options: (screen: LibraryProps) => ({
        gestureEnabled: isStill(route, screen.route) ? false : undefined,
      }),
    };
  });
  if (container.type === 'tab') return createTabNavigator(container, children);

  if (container.type === 'switch') {
    const { Navigator, Screen } = createPlainStack();
    return () => (
      <Navigator id={container.name}>
        {children.map(({ name, getComponent }) => (
          <Screen key={name} name={name} getComponent={getComponent} />
        ))}
      </Navigator>
    );
  }

  const { Navigator, Screen } = createCardStack();
  return () => (
    <Navigator
      id={container.name}
      screenOptions={{
        headerShown: false,
        // Over everything: an iPhone's usual card begins below the status bar, for which the pages keep room.
        ...(container.name === RouteNames.app && { presentation: 'modal', animation: 'slide_from_bottom' }),
      }}
    >
      {children.map(({ name, getComponent, options }) => (
        <Screen key={name} name={name} getComponent={getComponent} options={options} />
      ))}
    </Navigator>
  );
}

const container = createNavigationContainerRef();
const Root = buildNavigator(navigatorTree);

/** Android's button where no screen takes it. The library does this on phones only. */
function closeFront(): boolean {
  if (!container.isReady() || !container.canGoBack()) return false;
  container.goBack();
  return true;
}

/** The whole tree of screens. */
export function AppNavigator() {
  const previous = useRef<NavigationTreeState>(undefined);
  useEffect(() => onHardwareBack(closeFront), []);
  return (
    <NavigationContainer
      ref={container}
      direction={layoutDirection()}
      documentTitle={{ enabled: false }}
      onReady={() => {
        previous.current = container.getRootState();
        NavigationService.setTopLevelNavigator({
          getRootState: () => withUndrawn(container.getRootState(), container.getState()),
          resetRoot: (state) => container.resetRoot(state as Parameters<typeof container.resetRoot>[0]),
        });
      }}
      onStateChange={(next) => {
        NavigationService.onNavigationStateChange(previous.current, next);
        previous.current = next;
        if (isShopOpen()) DeeplinkHandler.getInstance().handleDeeplinkIfAny();
      }}
    >
      <Root />
    </NavigationContainer>
  );
}
