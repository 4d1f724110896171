import { buildSettings } from '../settings/buildSettings';

export const brandName = (): string => (buildSettings.CONCEPT ?? 'shop').toLowerCase();

/** This app's name among the group's. A brand may have an app for each region; the Gulf's bears the brand's name alone. */
export function ownName(): string {
  const region = (buildSettings.REGION ?? 'gcc').toLowerCase();
  return region === 'gcc' ? brandName() : `${brandName()}.${region}`;
}
