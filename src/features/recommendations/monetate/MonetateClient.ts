/*
 * Sets up the client for the decide endpoint, with MonetateApiInterceptor on its calls.
 */
import { serviceClient } from '#/api/serviceClient';
import { MonetateApiInterceptor } from './MonetateApiInterceptor';

export const MonetateClient = serviceClient(
  'personalisation',
  '/api/engine/v1/decide/torvane',
  new MonetateApiInterceptor(),
);
