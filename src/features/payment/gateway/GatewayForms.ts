type Values<Name extends string> = Readonly<Partial<Record<Name, string>>>;

/** Each posted field, and the member of the record that fills it. */
const indiaFields = {
  customer_card_type: 'customerCardType',
  merchant_param3: 'merchantParam3',
  response_type: 'responseType',
  customer_name_on_card: 'customerNameOnCard',
  accept_url: 'acceptUrl',
  customer_card_name: 'customerCardName',
  customer_phone_no: 'customerPhoneNo',
  customer_email: 'customerEmail',
  merchant_param2: 'merchantParam2',
  customer_card_no: 'customerCardNo',
  sha_sign: 'shaSign',
  customer_issuer_bank: 'customerIssuerBank',
  merchant_param1: 'merchantParam1',
  customer_card_expiry: 'customerCardExpiry',
  customer_id: 'customerId',
} as const;

const gulfFields = [
  'expiry_date',
  'token_name',
  'merchant_extra1',
  'return_url',
  'service_command',
  'card_holder_name',
  'merchant_extra',
  'signature',
  'language',
  'access_code',
  'merchant_extra3',
  'merchant_identifier',
  'card_number',
  'currency',
  'merchant_reference',
] as const;

type IndiaRecord = Values<(typeof indiaFields)[keyof typeof indiaFields] | 'merchantParam4' | 'redirect'>;
type GulfRecord = Values<(typeof gulfFields)[number] | 'merchant_extra4'>;

const escaped = (text = ''): string => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
const input = (name: string, value?: string) =>
  `<input type="hidden" id="${name}" name="${name}" value="${escaped(value)}">`;
const inputIfGiven = (name: string, value?: string) => (value ? input(name, value) : '');

const page = (action: string | undefined, inputs: readonly string[], { head = '', form = '' } = {}) =>
  `<html><head><meta http-equiv="Pragma" content="no-cache"><meta http-equiv="Expires" content="-1">${head}</head>
<body><form id="nonseamless" ${form}method="post" name="redirect" action="${escaped(action)}">
${inputs.join('\n')}
</form><script>document.redirect.submit();</script></body></html>`;

/** Pages that post a card to its gateway as soon as they are read. */
export const GatewayForms = {
  getPaymentRequestHTMLFrom(record: IndiaRecord): string {
    const values = { ...record, responseType: 'JSON', customerIssuerBank: 'NA' };
    return page(record.redirect, [
      ...Object.entries(indiaFields).map(([name, member]) => input(name, values[member])),
      inputIfGiven('merchant_param4', record.merchantParam4),
    ]);
  },
  getPaymentRequestHTMLGCC: (record: GulfRecord, address: string): string =>
    page(
      address,
      [
        ...gulfFields.map((name) => input(name, record[name])),
        inputIfGiven('merchant_extra4', record.merchant_extra4),
      ],
      {
        head: '<meta http-equiv="Content-Type" content="application/json;charset=UTF-8">',
        form: 'accept-charset="utf-8" ',
      },
    ),
};
