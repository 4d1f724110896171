import { platformOS } from '../../device/platformOS';
import { buildSettings } from '../../settings/buildSettings';
import type { Marketing, MarketingTaps } from '../VendorSdks';

export const moengageLibrary = () =>
  require('react-native-moengage') as typeof import('react-native-moengage');

let isStarted = false;
/** The library loses the calls that come before its start, and the taps that have no listener at its start. */
const waiting: (() => void)[] = [];
function onceStarted(call: (service: ReturnType<typeof moengageLibrary>['default']) => void): void {
  if (isStarted) call(moengageLibrary().default);
  else waiting.push(() => onceStarted(call));
}

const setters = {
  uniqueId: 'identifyUser',
  userName: 'setUserName',
  firstName: 'setUserFirstName',
  lastName: 'setUserLastName',
  email: 'setUserEmailID',
  gender: 'setUserGender',
  mobileNumber: 'setUserContactNumber',
} as const;

/** "05 Mar 2026" as the service wants it. */
function isoDate(date: string): string {
  const [day, month, year] = date.split(' ');
  return new Date(
    Date.UTC(+year, 'JanFebMarAprMayJunJulAugSepOctNovDec'.indexOf(month) / 3, +day),
  ).toISOString();
}

interface Tap {
  readonly data?: { readonly payload?: unknown };
  readonly action?: { readonly navigationType?: string; readonly navigationUrl?: unknown };
}

export const moengage: Marketing = {
  initialize() {
    if (isStarted) return;
    moengageLibrary().default.initialize(buildSettings.MOENGAGE_APP_ID ?? '');
    isStarted = true;
    for (const call of waiting.splice(0)) call();
  },
  on: (name, listener) =>
    moengageLibrary().default.setEventListener(name, (tap) => {
      const { data, action } = tap as Tap;
      const navigation = { navigationType: action?.navigationType, url: action?.navigationUrl };
      listener({ payload: data?.payload, navigation } as MarketingTaps[typeof name]);
    }),
  setAppStatus: (status) =>
    onceStarted((service) =>
      service.setAppStatus(moengageLibrary().MoEAppStatus[status === 'install' ? 'Install' : 'Update']),
    ),
  showInApp: () => onceStarted((service) => service.showInApp()),
  track: (name, { general, dates }) =>
    onceStarted((service) => {
      const properties = new (moengageLibrary().MoEProperties)();
      for (const [key, value] of Object.entries(general)) properties.addAttribute(key, value as string);
      for (const [key, date] of Object.entries(dates)) properties.addDateAttribute(key, isoDate(date));
      service.trackEvent(name, properties);
    }),
  setUser: (field, value) => onceStarted((service) => service[setters[field]](value)),
  setAttribute: (name, value) => onceStarted((service) => service.setUserAttribute(name, value)),
  logout: () => onceStarted((service) => service.logout()),
  registerForPush: () => onceStarted((service) => platformOS() === 'ios' && service.registerForPush()),
};
