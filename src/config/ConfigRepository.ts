import { ConfigGatewayClient } from './ConfigGatewayClient';

/** The start waits for these files: on a dead line it must come to an end. */
const timeout = 15_000;

const fetchFresh = (url: string): Promise<unknown> =>
  ConfigGatewayClient.request(
    { method: 'GET', url, headers: { 'Cache-Control': 'no-cache' } },
    { apiName: '', timeout },
  );

export const ConfigRepository = { getConfigData: fetchFresh, getVersionData: fetchFresh };
