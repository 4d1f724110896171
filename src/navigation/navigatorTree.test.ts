import { type Container, navigatorTree, type ScreenName, type ScreenRoute } from './navigatorTree';

const screensIn = (node: Container): readonly ScreenRoute[] =>
  node.routes.flatMap((route) => ('child' in route ? screensIn(route.child) : [route]));

// The way out of these asks first, or sees to what would be left half done.
test.each<ScreenName>([
  'GiftCardListScreen',
  'LoyaltyNewScreen',
  'LoyaltyOtpNewScreen',
  'LoyaltyClaimNewScreen',
  'LoyaltyErrorNewScreen',
  'LoyaltyConfirmationScreen',
  'MobileNumberInUseScreen',
  'OrderConfirmationScreen',
  'PaymentScreen',
])('no swipe closes %s, whichever stack it is open in', (name) => {
  const registered = screensIn(navigatorTree).filter(({ screen }) => screen === name);
  expect(registered.filter(({ isStill }) => !isStill)).toEqual([]);
});
