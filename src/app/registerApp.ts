import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { AppRegistry } from 'react-native';
import { storyRequest } from '#/platform/settings/storyRequest';
import { AppRoot } from './AppRoot';
import { createStore } from './store';

const request = storyRequest();
if (request)
  import('#/devtools/catalogue/ComponentCatalogueRoot').then(({ ComponentCatalogueRoot }) =>
    registerRootComponent(() => createElement(ComponentCatalogueRoot, { request, store: createStore() })),
  );
else {
  AppRegistry.registerComponent('torvanegroupShopApp', () => AppRoot);
  registerRootComponent(AppRoot); // the name under which the generated native projects and the browser page ask for it
}
