import { model, text } from '#/utils/model';

/** What opens the live-stock service. */
export class SviAccessToken extends model('SviAccessToken', {
  accessToken: text('accessToken'),
  expirationTime: text('expirationTime'),
}) {}
