import { platformOS } from '#/platform/device/platformOS';

export interface PerPlatform {
  readonly ios: string;
  readonly android: string;
}

export const ThemeUtils = {
  /** Of a value given per platform the running platform's member, else the value itself. */
  getValueFromData(value: string | PerPlatform): string {
    return typeof value === 'string' ? value : value[platformOS()];
  },
};
