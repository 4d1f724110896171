import { technical } from './technicalTexts';

export const DEFAULT_ERROR_MESSAGE = technical('Error from API Client');
export const NO_INTERNET_ERROR_MESSAGE =
  'We’re having trouble connecting. Please check your internet connectivity!';
export const NO_INTERNET_ERROR_MESSAGE_AR = 'يتعذر علينا المتابعة. يرجى التحقق من اتصالك بالانترنت';

export const HttpStatusCode = {
  Ok: 200,
  Created: 201,
  Accepted: 202,
  NoContent: 204,
  MovedPermanently: 301,
  MovedTemporarily: 302,
  NotModified: 304,
  TemporaryRedirect: 307,
  PermanentRedirect: 308,
  BadRequest: 400,
  Unauthorized: 401,
  Forbidden: 403,
  NotFound: 404,
  MethodNotAllowed: 405,
  Conflict: 409,
  Gone: 410,
  UnprocessableEntity: 422,
  TooManyRequests: 429,
  InternalServerError: 500,
  BadGateway: 502,
  ServiceUnavailable: 503,
  GatewayTimeout: 504,
} as const;

export const HttpMethod = {
  GET: 'GET',
  HEAD: 'HEAD',
  POST: 'POST',
  PUT: 'PUT',
  DELETE: 'DELETE',
  CONNECT: 'CONNECT',
  OPTIONS: 'OPTIONS',
  TRACE: 'TRACE',
  PATCH: 'PATCH',
} as const;

export type HttpMethod = keyof typeof HttpMethod;
