import {
  createNavigatorFactory,
  getFocusedRouteNameFromRoute,
  type ParamListBase,
  type TabActionHelpers,
  TabActions,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ComponentType, type ReactNode, useRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { NavigationRouteUtils } from '#/navigation/NavigationRouteUtils';
import type { Container } from '#/navigation/navigatorTree';
import type { TabEvents } from '#/platform/views/createPlainStack';
import { Layer } from '#/platform/views/Layer';
import { TabBar } from './TabBar';

interface Tab {
  readonly name: string;
  // biome-ignore lint/suspicious/noExplicitAny: a tab's stack takes no properties
  readonly getComponent: () => ComponentType<any>;
}

interface Props {
  readonly id: string;
  readonly children: ReactNode;
  /** The screen on which a tab opens. */
  readonly firstRoute: (tab: string) => string;
}

/** The screen on top of a tab tells whether the bar shows. */
function Tabs({ id, children, firstRoute }: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    { gestureResponseDistance?: number },
    TabEvents
  >(TabRouter, { id, children, backBehavior: 'none' });
  const open = state.routes[state.index];
  const top = getFocusedRouteNameFromRoute(open) ?? firstRoute(open.name);
  const visited = useRef(new Set<string>()).current.add(open.key);

  const press = useStableCallback((key: string) => {
    const { routes, index, key: target } = navigation.getState();
    const tab = routes.find((route) => route.key === key);
    // A page that lets no swipe close it while a change is on its way stays for this, too.
    if (descriptors[key].options.gestureResponseDistance !== 0)
      navigation.emit({ type: 'tabPress', target: key });
    if (tab && tab !== routes[index])
      navigation.dispatch({ ...TabActions.jumpTo(tab.name, tab.params), target });
  });

  return render(
    <>
      {/* The bar keeps clear of the phone's own: above it, pages have nothing to keep clear of. */}
      <SafeAreaProvider>
        {state.routes.map(
          ({ key }) =>
            visited.has(key) && (
              <Layer key={key} isCovered={key !== open.key}>
                {descriptors[key].render()}
              </Layer>
            ),
        )}
      </SafeAreaProvider>
      <TabBar
        tabs={state.routes}
        open={open.key}
        onPress={press}
        isVisible={NavigationRouteUtils.getNavigationOptions(open.name, top).tabBarVisible}
      />
    </>,
  );
}

const createTabs = createNavigatorFactory(Tabs);

/** The five tabs. Each keeps its own history. */
export function createTabNavigator(container: Container, tabs: readonly Tab[]): ComponentType {
  const { Navigator, Screen } = createTabs();
  const firstRoute = (tab: string) => {
    const route = container.routes.find(({ name }) => name === tab);
    return route && 'child' in route ? route.child.routes[0].name : tab;
  };
  return () => (
    <Navigator id={container.name} firstRoute={firstRoute}>
      {tabs.map(({ name, getComponent }) => (
        <Screen key={name} name={name} getComponent={getComponent} />
      ))}
    </Navigator>
  );
}
