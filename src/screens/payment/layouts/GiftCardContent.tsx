import { View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { OrderTotalView } from '#/components/checkout/OrderTotalView';
import { I18nService } from '#/i18n/I18nService';
import { StringUtils } from '#/utils/StringUtils';
import type { ContentProps } from './ContentProps';
import { Heading } from './Heading';
import { PaymentModeSection } from './PaymentModeSection';

const { t } = I18nService;

/** The payment step of gift cards, which go out by e-mail. */
export function GiftCardContent(props: ContentProps) {
  const { payment, cart, address } = props;
  const { isdCode } = payment.locale;
  const number = address.phoneNumber.replace(new RegExp(`^\\+?(${StringUtils.digitsOf(isdCode)})?`), '');
  return (
    <>
      <View>
        <Heading
          title={t('giftCard:yourContactDetails')}
          link={{ title: t('checkOut:change'), testId: 'btnChangeContact', onPress: payment.back }}
        />
        <Text textType="bold">{address.firstName}</Text>
        <Text>{address.email}</Text>
        <Text>{StringUtils.getLTRUnicodeEmbededText(`${isdCode} ${number}`)}</Text>
      </View>
      <PaymentModeSection {...props} />
      <OrderTotalView total={cart.totalPrice.value} subtotal={String(cart.subTotal?.value ?? 0)} />
    </>
  );
}
