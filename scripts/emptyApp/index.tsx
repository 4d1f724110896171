// The libraries of the shop's first script without the shop: what its start is measured against.
import { searchClient } from '@algolia/client-search';
import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { registerRootComponent } from 'expo';
import { randomUUID } from 'expo-crypto';
import { createInstance } from 'i18next';
import moment from 'moment';
import type { ReactNode } from 'react';
import { I18nextProvider, initReactI18next } from 'react-i18next';
import { Animated, Modal, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

const texts = createInstance();
texts.use(initReactI18next).init({ lng: 'en', initAsync: false, resources: {} });
const store = legacy_createStore(() => ({}), applyMiddleware(createSagaMiddleware()));
AsyncStorage.setItem('start', randomUUID());

const { Navigator, Screen } = createNavigatorFactory(({ children }: { readonly children: ReactNode }) => {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, { children });
  return render(<View>{descriptors[state.routes[state.index].key].render()}</View>);
})();

/** Also in the shop's first script, which runs them only when they are wanted. */
const runLater = () => [Animated, Modal, moment(), searchClient('app', 'key')];
const Page = () => (
  <Text accessibilityLabel="txtEmpty" onPress={runLater}>
    Empty
  </Text>
);

registerRootComponent(() => (
  <I18nextProvider i18n={texts}>
    <Provider store={store}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Navigator>
            <Screen name="Page" component={Page} />
          </Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>
  </I18nextProvider>
));
