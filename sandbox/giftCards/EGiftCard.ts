import { textOf } from '../data/countries';

/** One e-gift card for one recipient. Its place in the basket is its entry number. */
export interface EGiftCard {
  readonly recipientName: string;
  readonly recipientEmail: string;
  readonly message: string;
  readonly skinCode?: string;
  fulfillmentStatus: string;
  readonly dirhams: number;
}

export interface Sender {
  readonly firstName: string;
  readonly email: string;
  readonly cellphone: string;
}

export const eGiftProduct = {
  code: 'egift',
  link: '/buy-egiftcard-item-egift.html',
  name: textOf('E-gift card|بطاقة هدايا إلكترونية'),
  summary: textOf(
    '<div><p><b>Let them choose.</b></p><p>Pick an amount and write a note: we e-mail the card as soon as you have paid. It can be spent at all our brands, in one go or bit by bit.</p></div>|<div><p><b>اترك لهم الاختيار.</b></p><p>اختر القيمة واكتب رسالتك، وسنرسل البطاقة بالبريد الإلكتروني فور الدفع. يمكن استخدامها لدى جميع علاماتنا، دفعة واحدة أو على دفعات.</p></div>',
  ),
  /** In dirhams. Each is a product of its own: "egift-100". */
  amounts: [50, 100, 200, 500, 1000],
  mostInBasket: 5,
};
