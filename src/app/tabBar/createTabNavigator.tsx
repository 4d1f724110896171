import {
  BottomTabBar,
  type BottomTabBarProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { type ComponentType, memo, useMemo } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationRouteUtils } from '#/navigation/NavigationRouteUtils';
import type { Container } from '#/navigation/navigatorTree';
import { theme } from '#/theme/theme';
import { TabBarIcon } from './TabBarIcon';
import { tabNavigationOptions } from './tabNavigationOptions';

interface Tab {
  readonly name: string;
  // biome-ignore lint/suspicious/noExplicitAny: a tab's stack takes no properties
  readonly getComponent: () => ComponentType<any>;
}

/** Arabic letters reach lower than the library leaves room for; small phones have narrow tabs. */
const labelStyle: TextStyle = {
  ...theme.font.fontStyle.regular,
  fontSize: theme.viewport.width < 360 ? 10 : 11,
  lineHeight: 18,
};
const barHeight = 56;

const active = 'black';
const inactive = 'gray';

const hidden: ViewStyle = { display: 'none' };

const styleOf = ({ state, descriptors }: BottomTabBarProps) =>
  descriptors[state.routes[state.index].key].options.tabBarStyle;

/** A step inside a tab leaves the bar alone: drawing it anew is half the work of such a step. */
const TabBar = memo(
  BottomTabBar,
  (last, next) =>
    last.state.key === next.state.key &&
    last.state.index === next.state.index &&
    styleOf(last) === styleOf(next),
);

/** The five tabs. Each keeps its own history, and the screen on top of it tells whether the bar shows. */
export function createTabNavigator(container: Container, tabs: readonly Tab[]): ComponentType {
  const { Navigator, Screen } = createBottomTabNavigator();
  const firstRoute = (tab: string) => {
    const route = container.routes.find(({ name }) => name === tab);
    return route && 'child' in route ? route.child.routes[0].name : tab;
  };
  return () => {
    const { bottom } = useSafeAreaInsets();
    const shown = useMemo(() => ({ height: barHeight + bottom }), [bottom]);
    return (
      <Navigator
        id={container.name}
        backBehavior="none"
        tabBar={(props) => <TabBar {...props} />}
        screenOptions={({ route }) => {
          const { label, accessibilityLabel, testID, icon } = tabNavigationOptions(route.name);
          const top = getFocusedRouteNameFromRoute(route) ?? firstRoute(route.name);
          const { tabBarVisible } = NavigationRouteUtils.getNavigationOptions(route.name, top);
          return {
            headerShown: false,
            tabBarActiveTintColor: active,
            tabBarInactiveTintColor: inactive,
            tabBarHideOnKeyboard: true,
            tabBarLabel: label,
            tabBarLabelStyle: labelStyle,
            tabBarAccessibilityLabel: accessibilityLabel,
            tabBarButtonTestID: testID,
            tabBarStyle: tabBarVisible ? shown : hidden,
            tabBarIcon: ({ focused }) => (
              <TabBarIcon {...icon(focused)} color={focused ? active : inactive} />
            ),
          };
        }}
      >
        {tabs.map(({ name, getComponent }) => (
          <Screen key={name} name={name} getComponent={getComponent} />
        ))}
      </Navigator>
    );
  };
}
