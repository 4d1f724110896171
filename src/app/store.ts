import { applyMiddleware, combineReducers, legacy_createStore as createReduxStore, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all, fork } from 'redux-saga/effects';
import { watchAnalytics } from '#/analytics/AnalyticsSaga';
import { homeReducer } from '#/features/home/HomeReducer';
import { watchGetCMSPageData } from '#/features/home/HomeSaga';
import { networkReducer } from '#/features/network/NetworkReducer';
import { userReducer } from '#/features/user/UserReducer';
import { watchUser } from '#/features/user/UserSaga';
import { laterSlices } from './laterSlices';

export const rootReducer = combineReducers({
  ...laterSlices,
  home: homeReducer,
  network: networkReducer,
  user: userReducer,
});

export type AppState = ReturnType<typeof rootReducer>;

const watchers = [watchAnalytics, watchGetCMSPageData, watchUser];

export function* rootSaga() {
  yield all(watchers.map((watcher) => fork(watcher)));
}

/** Actions carry callbacks and slices hold models: the workflows are the only middleware. */
export function createStore(): Store {
  const workflows = createSagaMiddleware();
  const store = createReduxStore(rootReducer, applyMiddleware(workflows)) as Store;
  workflows.run(rootSaga);
  return store;
}
