import { ConfigRepository } from './ConfigRepository';

export const ConfigLoader = {
  loadConfig: (_country: string, _language: string, _concept: string, url: string): Promise<unknown> =>
    ConfigRepository.getConfigData(url),
  getVersionData: (url: string): Promise<unknown> => ConfigRepository.getVersionData(url),
};
