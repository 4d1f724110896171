import { CommonActions } from '#/events/CommonActions';
import type { Action } from '../actionCreators';
import { loyaltyReducer } from './LoyaltyReducer';
import { LoyaltySelector } from './LoyaltySelector';
import { initialLoyaltyState as initial, type LoyaltyState } from './LoyaltyState';

const account = { okToAccrue: true, okToRedeem: true, result: true, scbCard: false, cardNumber: '7' };
const linking: LoyaltyState = { ...initial, loyalty: account, loyaltyToLink: account };

test.each<[string, readonly Action[], Partial<LoyaltyState>]>([
  ['a refresh is only asked for', [{ type: 'Loyalty/REFRESH_LOYALTY' }], { refresh: { loyalty: true } }],
  [
    'a failed fetch answers the wish for a refresh and keeps the account',
    [
      { type: 'Loyalty/REFRESH_LOYALTY' },
      { type: 'Loyalty/FETCH_LOYALTY' },
      { type: 'Loyalty/FETCH_LOYALTY_FAILURE', error: 'no' },
    ],
    { error: { ...initial.error, loyalty: 'no' } },
  ],
  [
    'unlinking drops the account to link, not that of the shopper',
    [{ type: 'Loyalty/LINK_LOYALTY_CLEAR' }, { type: 'Loyalty/LINK_LOYALTY_CLEAR_SUCESS' }],
    { loyaltyToLink: null },
  ],
  [
    'so does a failure to unlink, without a message',
    [{ type: 'Loyalty/LINK_LOYALTY_CLEAR' }, { type: 'Loyalty/LINK_LOYALTY_CLEAR_FAILURE', error: 'no' }],
    { loyaltyToLink: null },
  ],
  [
    'the basket that was paid with points is kept elsewhere',
    [
      { type: 'Loyalty/FETCH_PAY_WITH_LOYALTY' },
      { type: 'Loyalty/FETCH_PAY_WITH_LOYALTY_SUCCESS', payload: { code: '1' } },
    ],
    {},
  ],
  ['a sign-out clears all', [CommonActions.resetUserState()], initial],
])('%s', (_, actions, changes) => {
  expect(actions.reduce(loyaltyReducer, linking)).toEqual({ ...linking, ...changes });
});

test('an incomplete answer of the programme reads as no account', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const loyalty = { ...linking, loyaltyToLink: { cardNumber: '7', error: { message: 'refused' } } };
  expect(LoyaltySelector.loyalty({ loyalty })?.cardNumber).toBe('7');
  expect(LoyaltySelector.loyaltyToLink({ loyalty })).toBeUndefined();
  expect(log).toHaveBeenCalledTimes(1);
});
