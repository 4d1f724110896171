import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { FormUtils } from '#/components/forms/FormUtils';
import { useFieldChain } from '#/components/forms/useFieldChain';
import { useForm } from '#/components/forms/useForm';
import { useIsOpen } from '#/components/hooks/useIsOpen';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CartSelector } from '#/features/cart/CartSelector';
import { useModel } from '#/features/modelSelector';
import { type CardRequest, PaymentGatewayService } from '#/features/payment/gateway/PaymentGatewayService';
import { paymentModes } from '#/features/payment/paymentModes';
import { I18nService } from '#/i18n/I18nService';
import { isTyping } from '#/platform/device/isTyping';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { CardFormProps } from './CardFormProps';
import { type CardValues, cardRules, emptyCard } from './cardRules';
import { useBillingAddress } from './useBillingAddress';
import { useGatewayVisit } from './useGatewayVisit';

const { t } = I18nService;
const pauseBeforeFocus = 500;
const tellShopper = (message: string) => AlertHelper.error({ title: '', message });

export type CardForm = ReturnType<typeof useCardForm>;

/** A new card, from its fields to the backend's word that the gateway has taken it. */
export function useCardForm(host: CardFormProps, isGCC: boolean) {
  const { isFromCheckOut = false, isOnPaymentScreen = false, isEmi = false, isShown = true } = host;
  const billing = useModel(CartSelector.getBillingDetails);
  const banks = useModel(CartSelector.getEMIInstallmentBankList);
  const address = useBillingAddress(isOnPaymentScreen);
  const gateway = useGatewayVisit();
  const isOpen = useIsOpen();
  const [isBusy, setBusy] = useState(false);
  const cart = isFromCheckOut ? billing?.cart : undefined;

  async function register(request: CardRequest, card: CardValues): Promise<void> {
    const signed = await PaymentGatewayService.addCard(request);
    if (!signed.actionUrl) throw new Error(t('common:addCardFailed'));
    const html = await PaymentGatewayService[isGCC ? 'addCardPayFort' : 'addCardForIndia'](
      request,
      card,
      signed,
    );
    await host.onSubmitSuccess(await gateway.visit(html, signed.acceptUrl), card.cvv);
  }

  async function submit(card: CardValues): Promise<void> {
    if (cardRules.hasExpired(card, new Date())) return tellShopper(t('checkOut:invalidExpiryDate'));
    const billed = address.addressOf(card.billingAddress);
    if (!billed && address.hasToldWhy()) return;
    if (!billed)
      return tellShopper(t(address.isPicked ? 'common:selectBillingAddress' : 'common:addNewBillingAddress'));
    const emiData = isEmi ? cardRules.emiChoice(banks, card).emiData : undefined;
    if (isEmi && !emiData) return tellShopper(t('common:chooseEmiPlan'));

    AlertHelper.dismiss();
    setBusy(true);
    const ids = cart && { cartId: cart.code, guid: cart.guid };
    const { cardType, saveForLater: isSaved } = card;
    const wishes = { isSaved, isDefault: isSaved && card.useAsDefault };
    await register({ cardType, address: billed, cart: ids, emiData, ...wishes }, card).catch(
      // A card that was given up fails with its page.
      (error) => isOpen() && tellShopper((error as Error).message || t('common:genericError')),
    );
    setBusy(false);
  }

  const asked = { isGCC, isEmi, picksAddress: address.isPicked, isAmexEnabled: ConfigHelper.isAmexEnabled() };
  const validate = FormUtils.validate<CardValues>((values) => cardRules.schema(values, asked));
  const form = useForm({ initialValues: emptyCard, validate, onSubmit: submit, isCovered: host.isCovered });
  const { setFieldValue, send } = form;
  useImperativeHandle(host.ref, () => ({
    async submit() {
      await address.sendForm();
      // Also where that was refused: both forms show at once what they miss.
      await send();
    },
  }));

  const reportBusy = useEffectEvent(host.onLoading);
  useEffect(() => {
    if (!isBusy) return;
    reportBusy(true);
    return () => reportBusy(false);
  }, [isBusy]);

  useEffect(() => {
    if (address.suggestedId) setFieldValue('billingAddress', address.suggestedId, false);
  }, [address.suggestedId, setFieldValue]);

  const chain = useFieldChain<keyof CardValues>(
    PlatformUtils.isIOS() ? ['cardNumber', 'cardHolderName', 'cvv'] : ['cardNumber', 'cvv', 'cardHolderName'],
  );

  const inviteToType = useEffectEvent(() => {
    const isFirstCard =
      billing?.selectedPayMode === paymentModes.CREDIT_CARD && billing.creditCardPaymentInfos.length === 0;
    // Who types elsewhere by now, such as a gift card's number, would go on in this field.
    if (isFirstCard && !form.values.cardNumber && !isTyping()) chain.link('cardNumber').ref.current?.focus();
  });
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(inviteToType, pauseBeforeFocus);
    return () => clearTimeout(timer);
  }, [isShown]);

  const askForCode = useEffectEvent(() => {
    setFieldValue('cvv', '', false);
    form.setFieldTouched('cvv', false, false);
  });
  // Android's keyboard would stay open for a field that is hidden.
  useLayoutEffect(() => (isShown ? askForCode() : Keyboard.dismiss()), [isShown]);

  return {
    form,
    field: (name: keyof CardValues) => ({ formProps: form, ...chain.link(name) }),
    address,
    banks,
    cart,
    gatewayPage: gateway.page,
    numberTyped(number: string): void {
      const bin = cardRules.newBin(form.values.cardNumber, number);
      if (bin !== undefined && !isEmi) host.onCallBinPromotion?.(bin);
    },
  };
}
