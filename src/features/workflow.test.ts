import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { type Action, bare, withError, withPayload } from './actionCreators';
import { every, latest, request, tell, watcher } from './workflow';

interface Ask {
  readonly id: string;
  readonly onCallback?: (result: string) => void;
}

const ask = withPayload<Ask>('ASK');
const done = withPayload<string>('DONE');
const failed = withError('FAILED');
const broken = bare('BROKEN');

const answers: Record<string, (value: string) => void> = {};
const call = ({ id }: Ask) =>
  id === 'refused' ? Promise.reject(new Error('no')) : new Promise<string>((give) => (answers[id] = give));

const settle = () => new Promise((resolve) => setImmediate(resolve));

function start() {
  const seen: string[] = [];
  const saga = createSagaMiddleware();
  const store = legacy_createStore((_state = null, action: Action) => {
    if (!action.type.startsWith('@@'))
      seen.push(`${action.type} ${action.payload ?? action.error ?? ''}`.trim());
    return null;
  }, applyMiddleware(saga));
  const outcome = request(
    call,
    (text, { onCallback }) => [tell(onCallback, text), done(text)],
    (error, { onCallback }) => [failed(error.message), tell(onCallback, error.message)],
  );
  saga.run(
    watcher(
      latest(ask, outcome),
      // biome-ignore lint/correctness/useYield: it fails before its first step
      every(broken, function* () {
        throw new Error('fault');
      }),
    ),
  );
  return { store, seen };
}

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

test('the newest request wins: an overtaken one neither reports nor calls back', async () => {
  const { store, seen } = start();
  const told: string[] = [];
  store.dispatch(ask({ id: 'old', onCallback: (text) => told.push(text) }));
  store.dispatch(ask({ id: 'new', onCallback: (text) => told.push(text) }));
  answers.new?.('second');
  answers.old?.('first');
  await settle();
  expect(told).toEqual(['second']);
  expect(seen.slice(2)).toEqual(['DONE second']);
});

test('neither a failing handler nor a failing callback silences the watcher', async () => {
  const { store, seen } = start();
  store.dispatch(broken());
  const onCallback = () => {
    throw new Error('screen is gone');
  };
  store.dispatch(ask({ id: 'a', onCallback }));
  answers.a?.('still here');
  await settle();
  store.dispatch(ask({ id: 'refused', onCallback }));
  await settle();
  expect(seen.filter((text) => !text.startsWith('ASK'))).toEqual(['BROKEN', 'DONE still here', 'FAILED no']);
});
