import { model, text } from '#/utils/model';

/** A request to register a card, signed by the backend for the gateway. */
export class PaymentGateway extends model('PaymentGateway', {
  /** Where the card is posted. */
  actionUrl: text('actionUrl'),
  /** Where the gateway sends the page afterwards. */
  acceptUrl: text('acceptUrl'),
  exceptionUrl: text('exceptionUrl'),
  signature: text('signature'),
  status: text('status'),
  subscriptionRequestToken: text('subscriptionRequestToken'),

  customerId: text('customerId'),
  email: text('email'),
  phoneNumber: text('phNumber'),

  access_code: text('access_code'),
  currency: text('currency'),
  language: text('language'),
  merchant_extra3: text('merchant_extra3'),
  merchant_identifier: text('merchant_identifier'),
  service_command: text('service_command'),
  token_name: text('token_name'),
}) {}
