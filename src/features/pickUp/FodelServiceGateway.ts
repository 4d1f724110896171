import { serviceClient } from '#/api/serviceClient';
import { logger } from '#/utils/logger';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { FodelStationDetails } from './models/FodelStation';

export interface FodelStationsRequest {
  readonly lat: string;
  readonly long: string;
  /** Only stations that take cash. */
  readonly cod: boolean;
  readonly lang: string;
  readonly apiKey: string;
  readonly country: string;
}

interface Answer {
  readonly msg?: unknown;
  readonly code?: unknown;
  readonly data?: unknown;
}

const FodelClient = serviceClient('pickupPoints', '/api/v0.2/client/collectionpoint');

/** The screen waits under a spinner. */
const timeout = 15_000;

function getStationsUrlWithPayload({ cod, lat, long, lang, apiKey, country }: FodelStationsRequest): string {
  const query = Object.entries({ cod, lat, lon: long, lang, appKey: apiKey, ...(country && { country }) });
  return `/list?${query.map(([key, value]) => `${key}=${encodeURIComponent(value)}`).join('&')}`;
}

/** Nothing when the partner fails: an area without stations is another matter. */
async function getFodelStores(request: FodelStationsRequest): Promise<FodelStationDetails | undefined> {
  const warn = (error: string, response?: Answer): undefined => {
    const { apiKey: _, ...payload } = request;
    logger.warn({ error, payload, response });
  };
  try {
    const { msg, code, data } = await FodelClient.instance.get<Answer>(
      getStationsUrlWithPayload(request),
      undefined,
      { apiName: 'fodel/stations', timeout },
    );
    if (msg !== 'Success' || code !== 1001) return warn('Error response', { msg, code, data });
    if (!data || (Array.isArray(data) && data.length === 0)) {
      warn('Empty response', { msg, code, data });
      return new FodelStationDetails();
    }
    return ObjectMapper.deserialize(FodelStationDetails, data);
  } catch {
    return warn('Error response');
  }
}

/** Speaks to the partner that runs the pickup points: directly, without the shop's headers or token. */
export const FodelServiceGateway = { getStationsUrlWithPayload, getFodelStores };
