import { BuildIdentity } from './BuildIdentity';

class Config extends BuildIdentity {
  get isOmanSupported(): boolean {
    return false;
  }
  protected get isVersionKnown(): boolean {
    return false;
  }
}

export const ConfigHelper = new Config();
