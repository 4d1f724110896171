import { any, flag, model, number, required, settable, text } from '#/utils/model';

/** One way to pay that is on offer. */
export class PaymentMode extends model('PaymentMode', {
  code: required(text('code')),
  name: settable(text('name')),
  enabled: settable(flag('enabled')),
  /** The highest order total that the mode accepts; at 0 there is no limit. */
  threshold: number('threshold'),
  errMsg: settable(text('errMsg')),
  subTitle: settable(text('subTitle')),
  errorCode: settable(text('errorCode', 'error')),
  lowerThreshold: settable(number('lowerThreshold')),
  description: any<string>('description'),
  image: settable(text('image')),
}) {}
