import { memo } from 'react';
import { Image, StyleSheet } from 'react-native';
import { AcceptedPayments } from '#/features/payment/AcceptedPayments';
import { Divider } from '../atoms/Divider';

/** The ways to pay, as a strip of logos above a rule. */
export const PaymentLogos = memo(function PaymentLogos() {
  const uri = AcceptedPayments.getPaymentLogoUrl();
  const size = {
    width: AcceptedPayments.getPaymentLogoWidth(),
    height: AcceptedPayments.getPaymentLogoHeight(),
  };
  return (
    <>
      <Image
        source={uri ? { uri } : AcceptedPayments.paymentLogoCollection()}
        resizeMode="contain"
        style={[styles.logos, size]}
      />
      <Divider />
    </>
  );
});

const styles = StyleSheet.create({ logos: { alignSelf: 'center', marginBottom: 16 } });
