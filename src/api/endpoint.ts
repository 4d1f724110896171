import type { ApiClient } from '#/http/ApiClient';
import { ApiClientError } from '#/http/ApiClientError';
import { DEFAULT_ERROR_MESSAGE } from '#/http/HttpConstants';
import { HttpResponse, type QueryParams } from '#/http/HttpTransport';
import { NetworkUtils } from '#/http/NetworkUtils';
import { logger } from '#/utils/logger';
import type { ModelClass } from '#/utils/model';
import { MappingError, ObjectMapper } from '#/utils/ObjectMapper';
import { HybrisClient } from './HybrisClient';

type Placeholders<Path> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Placeholders<Rest>
  : never;
type PathParams<Path> = { readonly [Name in Placeholders<Path>]: string | number };

export interface EndpointOptions {
  /** The query. */
  readonly params?: QueryParams;
  /** The body, where the endpoint has one. */
  readonly data?: unknown;
  /** Only what the client does not set by itself. */
  readonly headers?: Record<string, string>;
  /** Milliseconds. */
  readonly timeout?: number;
}

/** What a caller hands to an endpoint. Path parameters that the path does not name are ignored. */
export type EndpointRequest<Path> = EndpointOptions &
  ([Placeholders<Path>] extends [never]
    ? { readonly pathParams?: object }
    : { readonly pathParams: PathParams<Path> });

type Call = 'GET' | 'DELETE' | `${'POST' | 'PUT' | 'PATCH'} ${'form' | 'json'}`;

/** One value stays one step of the path. Mail addresses and dialling codes read as typed. */
function pathValue(value: unknown): string {
  const text = String(value);
  if (text === '.' || text === '..') throw new Error(`"${text}" cannot stand in a path`);
  return encodeURIComponent(text).replace(/%40/g, '@').replace(/%2B/g, '+');
}

const fillPath = (path: string, values: object = {}): string =>
  path.replace(/\{(\w+)\}/g, (_, name: string) => pathValue((values as Record<string, unknown>)[name]));

/** An answer that cannot be read ends like a call without one: what is wrong with it is for the log. */
function readAnswer<Answer>(apiName: string, read: () => Answer): Answer {
  try {
    return read();
  } catch (error) {
    if (!(error instanceof MappingError)) throw error;
    logger.warn(`The answer to ${apiName} cannot be read. ${error.message}`);
    throw new ApiClientError(DEFAULT_ERROR_MESSAGE, { message: DEFAULT_ERROR_MESSAGE });
  }
}

/** `endpoint` for the client of another service. */
export const endpointOf =
  (client: () => ApiClient, { takesWebPages = false } = {}) =>
  <Path extends string, Answer = unknown>(
    call: Call,
    path: Path,
    apiName: string,
    read?: (answer: unknown) => Answer,
  ) =>
  async ({ pathParams, params = {}, data, headers, timeout }: EndpointRequest<Path>): Promise<Answer> => {
    const [method, bodyKind] = call.split(' ');
    const url = fillPath(path, pathParams);
    const body = bodyKind === 'form' ? NetworkUtils.urlEncode(data as object) : data;
    const answer = await client().request(
      { method, url, params, headers, ...(bodyKind && { data: body }) },
      { apiName, timeout, refusesWebPages: !takesWebPages },
    );
    return readAnswer(apiName, () => (read ? read(answer) : (answer as Answer)));
  };

/**
 * One row of a repository, a function of `{ pathParams, params, data }`:
 *
 *     getRegions: endpoint('GET', '/v2/{siteId}/{language}/regions', names.getRegions, listOf(Region, 'regions')),
 *
 * Without a reader the answer comes as the client gives it.
 */
export const endpoint = endpointOf(() => HybrisClient.instance);

/** Reads the answer as it comes. An empty body comes as the whole response, whose own members are no answer. */
export const record = (answer: unknown): Record<string, unknown> =>
  answer instanceof HttpResponse ? {} : (answer as Record<string, unknown>);

/** Reads the whole answer as one model. */
export const modelOf =
  <T>(type: ModelClass<T>) =>
  (answer: unknown): T =>
    ObjectMapper.deserialize(type, record(answer));

/** `modelOf` for an answer that is of no use without something: any record would read as a model of defaults. */
export const filledModelOf =
  <T>(type: ModelClass<T>, isFilled: (model: T) => unknown) =>
  (answer: unknown): T => {
    const model = modelOf(type)(answer);
    if (!isFilled(model)) throw new MappingError(`${type.jsonName}: it holds nothing`);
    return model;
  };

/** Reads the list under a key of the answer; an empty list when it is missing. */
export const listOf =
  <T>(type: ModelClass<T>, key: string) =>
  (answer: unknown): T[] =>
    ObjectMapper.deserializeArray(type, record(answer)[key] ?? []);
