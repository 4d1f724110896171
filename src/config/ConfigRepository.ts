import { ConfigGatewayClient } from './ConfigGatewayClient';

const fetchFresh = (url: string): Promise<unknown> =>
  ConfigGatewayClient.request({ method: 'GET', url, headers: { 'Cache-Control': 'no-cache' } });

export const ConfigRepository = { getConfigData: fetchFresh, getVersionData: fetchFresh };
