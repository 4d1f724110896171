import type { Action, Middleware } from 'redux';
import { runSaga, type Saga, stdChannel } from 'redux-saga';
import type { Late } from '#/utils/late';
import { logger } from '#/utils/logger';

/**
 * Starts the root workflow with the first action. While its code is on the way, actions reach the slices at once and
 * are kept for the workflows, which get them all, in their order.
 */
export const lateSagaMiddleware =
  (workflows: Late<{ readonly rootSaga: Saga }>): Middleware =>
  ({ dispatch, getState }) => {
    const channel = stdChannel<Action>();
    const kept: Action[] = [];
    let isRunning = false;

    const start = ({ rootSaga }: { readonly rootSaga: Saga }) => {
      if (isRunning) return;
      isRunning = true;
      runSaga({ channel, dispatch, getState }, rootSaga);
      for (const action of kept.splice(0)) channel.put(action);
    };

    return (next) => (action) => {
      const code = workflows.now();
      if (code) start(code);
      const result = next(action);
      if (isRunning) channel.put(action as Action);
      else {
        kept.push(action as Action);
        workflows.load().then(start, (error) => logger.warn('The workflows are not here yet', error));
      }
      return result;
    };
  };
