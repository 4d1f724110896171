import { platformOS } from '../device/platformOS';
import { buildSettings } from '../settings/buildSettings';
import { facebookLogin } from './facebookLogin';

jest.mock('../device/platformOS', () => ({ platformOS: jest.fn() }));
jest.mock('../settings/buildSettings', () => ({ buildSettings: { FACEBOOK_APP_ID: '1' } }));

test.each([
  ['android', undefined, true],
  ['ios', undefined, false],
  ['ios', 'TEAM', true],
] as const)(
  'on %s with the Apple team %s, the sign-in with Facebook is offered: %s',
  (os, team, isOffered) => {
    jest.mocked(platformOS).mockReturnValue(os);
    Object.assign(buildSettings, { APPLE_TEAM_ID: team });
    expect(facebookLogin.isAvailable()).toBe(isOffered);
  },
);
