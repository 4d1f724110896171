import { platformOS } from '#/platform/device/platformOS';
import { BuildIdentity } from './BuildIdentity';
import { asList, asText, own } from './configValues';
import { prodConfig } from './prodConfig';
import type { StorefrontConfig } from './StorefrontConfig';

type ConfigKey = keyof StorefrontConfig;

/**
 * Reading the storefront record. A value may be given plain or once per language; `getValueForKey` also lets
 * it differ by brand. By phone it differs only where an accessor asks for that.
 */
export abstract class ConfigLookup extends BuildIdentity {
  /** Replaced as a whole, never changed: readers see the old record or the new one. */
  config: StorefrontConfig = prodConfig.in.orvella ?? {};
  getConfig = (): StorefrontConfig => this.config;

  getValueBasedOnPlatform = (value: unknown): unknown => own(value, platformOS()) || value;

  /** A text that is there but empty in this language is empty, not the record of both languages. */
  getValueBasedOnLanguage(value: unknown): unknown {
    const entry = own(value, this.language);
    return entry === undefined ? value : entry || '';
  }

  /** The empty text when the record or the key is missing or the value is not set. */
  getValueForKey(record: unknown, key: string): unknown {
    const value = own(record, key);
    return value ? this.getValueBasedOnLanguage(own(value, this.getConcept()) || value) : '';
  }

  getConfigValueForKey = (key: ConfigKey): unknown => this.getValueBasedOnLanguage(this.config[key] || '');

  // What the accessors are made of. A field is a key inside the record that a configuration key holds.
  protected text = (key: ConfigKey): string => asText(this.getConfigValueForKey(key));
  protected isOn = (key: ConfigKey): boolean => Boolean(this.getConfigValueForKey(key));
  protected list = <T = string>(key: ConfigKey): readonly T[] => asList<T>(this.getConfigValueForKey(key));
  protected forPhone = (key: ConfigKey): unknown =>
    this.getValueBasedOnPlatform(this.getConfigValueForKey(key));

  protected field = (key: ConfigKey, field: string): unknown =>
    this.getValueForKey(this.getConfigValueForKey(key), field);
  protected fieldText = (key: ConfigKey, field: string): string => asText(this.field(key, field));
  protected isFieldOn = (key: ConfigKey, field = 'isEnabled'): boolean =>
    Boolean(own(this.getConfigValueForKey(key), field));
  protected isOnForPhone = (key: ConfigKey): boolean =>
    Boolean(this.getValueForKey(this.forPhone(key), 'enabled'));
}
