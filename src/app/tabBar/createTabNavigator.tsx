import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { NavigationRouteUtils } from '#/navigation/NavigationRouteUtils';
import type { Container } from '#/navigation/navigatorTree';
import { TabBar } from './TabBar';

interface Tab {
  readonly name: string;
  // biome-ignore lint/suspicious/noExplicitAny: a tab's stack takes no properties
  readonly getComponent: () => ComponentType<any>;
}

/** The five tabs. Each keeps its own history, and the screen on top of it tells whether the bar shows. */
export function createTabNavigator(container: Container, tabs: readonly Tab[]): ComponentType {
  const { Navigator, Screen } = createBottomTabNavigator();
  const firstRoute = (tab: string) => {
    const route = container.routes.find(({ name }) => name === tab);
    return route && 'child' in route ? route.child.routes[0].name : tab;
  };
  return () => (
    <Navigator
      id={container.name}
      backBehavior="none"
      screenOptions={{ headerShown: false }}
      tabBar={(props) => {
        const tab = props.state.routes[props.state.index];
        const top = getFocusedRouteNameFromRoute(tab) ?? firstRoute(tab.name);
        const { tabBarVisible } = NavigationRouteUtils.getNavigationOptions(tab.name, top);
        return <TabBar {...props} isVisible={tabBarVisible} />;
      }}
    >
      {tabs.map(({ name, getComponent }) => (
        <Screen key={name} name={name} getComponent={getComponent} />
      ))}
    </Navigator>
  );
}
