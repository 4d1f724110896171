import { type Action, applyMiddleware, legacy_createStore } from 'redux';
import { put, takeEvery } from 'redux-saga/effects';
import { lateSagaMiddleware } from './lateSagaMiddleware';

function* rootSaga() {
  yield takeEvery(['a', 'b', 'c'], function* ({ type }: Action) {
    yield put({ type: `${type} done` });
  });
}

test('actions that come before the workflows, also over a failed download, are each handled once and in order', async () => {
  const code = Promise.resolve({ rootSaga });
  const load = jest.fn(() => code).mockRejectedValueOnce(new Error('No line'));
  const store = legacy_createStore(
    (seen: string[] = [], { type }: Action) => (type.startsWith('@@') ? seen : [...seen, type]),
    applyMiddleware(lateSagaMiddleware({ now: () => undefined, load })),
  );

  store.dispatch({ type: 'a' });
  await Promise.resolve();
  store.dispatch({ type: 'b' });
  store.dispatch({ type: 'c' });
  expect(store.getState()).toEqual(['a', 'b', 'c']);

  await code;
  store.dispatch({ type: 'a' });
  expect(store.getState().slice(3)).toEqual(['a done', 'b done', 'c done', 'a', 'a done']);
});
