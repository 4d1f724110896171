import { type BuildSettingName, buildSettings } from '../settings/buildSettings';
import { branch } from './phone/branch';
import { contentsquare } from './phone/contentsquare';
import { facebookEvents } from './phone/facebookEvents';
import { firebase } from './phone/firebase';
import { firebaseTags } from './phone/firebaseTags';
import { moengage } from './phone/moengage';
import { moengageInbox } from './phone/moengageInbox';
import { oneSignal } from './phone/oneSignal';
import { posthog } from './phone/posthog';
import { plainLinks } from './plainLinks';
import { standIn } from './standIn';
import type { Attribution, Inbox, Push, VendorSdks } from './VendorSdks';

/** A library throws as it loads in a build that was made without it, so the adapters load theirs at the first call. */
const given = <Sdk extends object>(setting: BuildSettingName, adapter: Sdk, otherwise?: Partial<Sdk>): Sdk =>
  buildSettings[setting] ? adapter : standIn(otherwise);

/** On a phone: the vendors whose setting the build has (`vendors.config.js`). The others do nothing. */
export const sdks: VendorSdks = {
  tagManager: given('GOOGLE_SERVICES_DIR', firebaseTags),
  productAnalytics: given('POSTHOG', posthog),
  appAnalytics: given('GOOGLE_SERVICES_DIR', firebase),
  appEvents: given('FACEBOOK_APP_ID', facebookEvents),
  experience: given('CONTENTSQUARE', contentsquare),
  attribution: given<Attribution>('BRANCH_KEY', branch, plainLinks),
  marketing: given('MOENGAGE_APP_ID', moengage),
  inbox: given<Inbox>('MOENGAGE_APP_ID', moengageInbox, { list: async () => [], unreadCount: async () => 0 }),
  push: given<Push>('ONESIGNAL_APP_ID', oneSignal, { userId: async () => '', prompt: async () => false }),
};
