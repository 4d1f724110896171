import { AppState } from 'react-native';
import { waitingLink } from '#/links/waitingLink';
import { AppStateService } from './AppStateService';

test.each([
  ['active', '/wishlist'],
  ['background', undefined],
] as const)('a window that is made anew while the app is %s lets this link go on: %s', (state, url) => {
  Object.assign(AppState, { currentState: state });
  waitingLink.hold();
  waitingLink.keep({ url: '/wishlist', appState: 'background' });
  AppStateService.subscribe();
  expect(waitingLink.take()?.url).toBe(url);
  AppStateService.unsubscribe();
});
