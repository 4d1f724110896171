// The shop's libraries without the shop: what its start is measured against.
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { createInstance } from 'i18next';
import { I18nextProvider, initReactI18next } from 'react-i18next';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

const texts = createInstance();
texts.use(initReactI18next).init({ lng: 'en', initAsync: false, resources: {} });
const workflows = createSagaMiddleware();
const store = legacy_createStore(() => ({}), applyMiddleware(workflows));
const { Navigator, Screen } = createStackNavigator();
const Page = () => <Text accessibilityLabel="txtEmpty">Empty</Text>;

registerRootComponent(() => (
  <I18nextProvider i18n={texts}>
    <Provider store={store}>
      <GestureHandlerRootView>
        <SafeAreaProvider>
          <NavigationContainer>
            <Navigator>
              <Screen name="Page" component={Page} />
            </Navigator>
          </NavigationContainer>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>
  </I18nextProvider>
));
