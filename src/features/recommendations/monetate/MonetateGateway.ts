/*
 * Posts a list of events to the experience service and turns the answer into a MonetateResponse.
 * The first response in the body is the one that counts; firstResponse checks and maps it, logging
 * whatever it cannot use. The result is handed to trackMonetateEvent before the caller gets it.
 */
import { endpointOf, record } from '#/api/endpoint';
import { ConfigHelper } from '#/config/ConfigHelper';
import { asList, own } from '#/config/configValues';
import { CONTENT_TYPE_HEADER, ContentTypeHeader } from '#/http/HybrisConstants';
import { logger } from '#/utils/logger';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { MonetateResponse } from '../models/MonetateResponse';
import type { DecideEvent } from './DecideEvents';
import { MonetateClient } from './MonetateClient';
import { trackMonetateEvent } from './trackMonetateEvent';

interface DecideRequest {
  readonly channel: string;
  readonly deviceId: string;
  readonly events: readonly DecideEvent[];
}

const decide = endpointOf(() => MonetateClient.instance, { takesWebPages: true })(
  'POST json',
  '',
  '',
  record,
);

function firstResponse(response: unknown, payload: DecideRequest): MonetateResponse | undefined {
  const [first] = asList<unknown>(own(own(response, 'data'), 'responses'));
  // The comparison is strict, so a code of "200" in quotes is refused, as is a web page that has
  // no such member.
  if (own(own(response, 'meta'), 'code') !== 200)
    logger.error({ error: 'Error response', payload, response });
  else if (first === undefined) logger.warn({ error: 'Empty response', payload, response });
  else
    try {
      return ObjectMapper.deserialize(MonetateResponse, first);
    } catch (error) {
      // A mapping error is logged and goes no further, so an odd answer leaves the page without
      // decisions instead of breaking it.
      logger.error({ error, payload, response });
    }
  return undefined;
}

export const MonetateGateway = {
  /** Fails only when the call does: an answer that makes no sense counts as one without decisions. */
  async getMonetateResponse(payload: DecideRequest): Promise<MonetateResponse> {
    const response = await decide({
      data: payload,
      headers: { [CONTENT_TYPE_HEADER]: ContentTypeHeader.json },
      timeout: ConfigHelper.getRequestTimeOutConfiguration().monetate,
    });
    // Callers get a MonetateResponse in either case and need no check for undefined. Tracking runs
    // for the empty one too.
    const answer = firstResponse(response, payload) ?? new MonetateResponse();
    trackMonetateEvent(answer);
    return answer;
  },
};
