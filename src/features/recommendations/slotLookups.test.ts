/*
 * Checks the slot lookups against one small answer of four experiments, of which the first and the
 * last are control groups. The answer is deserialized from the service's own field names, so the
 * mapping is exercised too.
 */
import { ObjectMapper } from '#/utils/ObjectMapper';
import { ActionTypes } from './ActionTypes';
import { MonetateResponse } from './models/MonetateResponse';
import {
  collectSlotActions,
  firstVariantSlotAction,
  hasBuyItAgainSlot,
  lastSlotMetadata,
} from './slotLookups';

/**
 * The name is used as action and as metadata, which lets an assertion tell which experiment was
 * found.
 */
const experiment = (name: string, isControl: boolean, ...slots: readonly string[]) => ({
  actionType: ActionTypes.JSON,
  isControl,
  json: { app_actions: slots.map((slot_node_id) => ({ slot_node_id, action: name, metadata: [{ name }] })) },
});
/**
 * Built anew for each call, because `collectSlotActions` marks the actions it is given.
 */
const answer = () =>
  ObjectMapper.deserialize(MonetateResponse, {
    actions: [
      experiment('control', true, 'A', 'buy_it_again'),
      experiment('other', false, 'B', 'C'),
      experiment('variant', false, 'A'),
      experiment('last', true, 'A'),
    ],
  });

test('a variant is looked for past control groups and other experiments', () => {
  expect(firstVariantSlotAction('A', answer().actions)?.action).toBe('variant');
  // The slot is filled by the control group alone, so it must not count.
  expect(hasBuyItAgainSlot(answer().actions)).toBe(false);
});

test('of several experiments for one strip the last decides', () => {
  expect(lastSlotMetadata('A', answer().actions)).toEqual({ name: 'last' });
});

test('only the first slot of an experiment counts as its variant', () => {
  // Both slots belong to one variant: B comes first and is marked, C keeps false.
  expect(collectSlotActions(answer(), ['B', 'C'])?.map(({ modifiedIsVariant }) => modifiedIsVariant)).toEqual(
    [true, false],
  );
  expect(collectSlotActions(answer(), ['D'])).toBeNull();
});
