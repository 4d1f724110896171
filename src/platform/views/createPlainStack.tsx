import {
  createNavigatorFactory,
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  StackRouter,
  useNavigationBuilder,
  useTheme,
} from '@react-navigation/native';
import { type ReactNode, useContext, useEffect } from 'react';
import { View } from 'react-native';
import { Layer } from './Layer';

/** What a tab tells the stack in it. */
export type TabEvents = { tabPress: { data: undefined } };
type Tab = NavigationProp<ParamListBase, string, string, never, object, TabEvents>;

interface Props {
  readonly id: string;
  readonly children: ReactNode;
}

/** Screens one above the other, without motion, gestures and headers and all that these need at every step. */
function PlainStack({ id, children }: Props) {
  const { background } = useTheme().colors;
  const { state, descriptors, navigation, render } = useNavigationBuilder(StackRouter, { id, children });
  const tab = useContext(NavigationContext) as Tab | undefined;

  // A tap on the open tab leads back to its first screen.
  useEffect(
    () =>
      tab?.addListener('tabPress', () => {
        const { index, key } = navigation.getState();
        if (index > 0 && tab.isFocused()) navigation.dispatch({ ...StackActions.popToTop(), target: key });
      }),
    [tab, navigation],
  );

  return render(
    <View style={{ flex: 1, backgroundColor: background }}>
      {state.routes.map(({ key }, index) => (
        <Layer key={key} isCovered={index !== state.index}>
          {descriptors[key].render()}
        </Layer>
      ))}
    </View>,
  );
}

export const createPlainStack = createNavigatorFactory(PlainStack);
