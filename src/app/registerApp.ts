import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { AppRegistry } from 'react-native';
import { storyRequest } from '#/platform/settings/storyRequest';
import { late } from '#/utils/late';
import { AppRoot } from './AppRoot';
import { createStore } from './store';

// Fonts and pictures may only be passed on together with their licences.
require('#/assets/licences.txt');

const request = storyRequest();
if (request)
  late(() => import('#/devtools/catalogue/ComponentCatalogueRoot'))
    .load()
    .then(({ ComponentCatalogueRoot }) =>
      registerRootComponent(() => createElement(ComponentCatalogueRoot, { request, store: createStore() })),
    );
else {
  AppRegistry.registerComponent('torvanegroupShopApp', () => AppRoot);
  registerRootComponent(AppRoot); // the name under which the generated native projects and the browser page ask for it
}
