import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { chevron } from '#/components/atoms/chevron';
import { TextLink } from '#/components/checkout/TextLink';
import { paymentModes } from '#/features/payment/paymentModes';
import { I18nService } from '#/i18n/I18nService';
import { localisedPrice } from '#/i18n/localisedPrice';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import { AddCardForm } from '../card/AddCardForm';
import { CreditRow } from '../credit/CreditRow';
import { CardPromotions } from '../mode/CardPromotions';
import { PaymentModeList } from '../mode/PaymentModeList';
import { payModeRules } from '../mode/payModeRules';
import { paymentEvents } from '../paymentEvents';
import type { ContentProps } from './ContentProps';
import { Heading } from './Heading';

const { t } = I18nService;

export function PaymentModeSection({ payment, billing, cart }: ContentProps) {
  const { params, locale, choice, credit, order } = payment;
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const currency = locale.getCurrencySymbol();
  const isIOS = PlatformUtils.isIOS();
  const mayAddCard = !!params.isFromBasket && payModeRules.hasSavedCards(billing);

  const addCard = {
    title: t('common:addANewCard'),
    testId: 'btnAddNewCard',
    onPress: () =>
      navigation.navigate(routeInStack(navigation.stackId, RouteNames.addCardPaymentOptions), {
        isFromCheckOut: true,
        onCallback: order.takeAddedCard,
      }),
  };

  function explainInstalments(): void {
    const offer = billing.installmentEligibleData;
    const least = offer?.emiEnabled ? offer.minimumThreshold : 0;
    const threshold = locale.country === 'sa' ? String(least) : StringUtils.numberWithCommas(least);
    navigation.navigate(RouteNames.emiDetail, { threshold, currency });
  }

  return (
    <View style={styles.section}>
      <Heading title={t('checkOut:selectAPaymentMethod')} link={mayAddCard && !isIOS ? addCard : undefined} />
      <CardPromotions promotions={billing.cardPromoMessage} />
      {credit.isOffered && (
        <CreditRow
          amount={localisedPrice(cart.walletMaxRedeemableAmount.formattedValue)}
          isSelected={credit.isSelected}
          onToggle={credit.toggle}
        />
      )}
      <PaymentModeList
        tiles={payment.tiles}
        billing={billing}
        choice={choice}
        currency={currency}
        isCovered={payment.isBusy}
        onTabbyInfoClick={(code) => dispatch(paymentEvents.tabbyInfoOpened(code))}
        onEmiInfoClick={explainInstalments}
        cardForm={({ code, selected }) => (
          <AddCardForm
            ref={selected ? order.cardForm : undefined}
            isFromCheckOut
            isOnPaymentScreen
            isShown={selected}
            isCovered={order.isBusy}
            isEmi={code === paymentModes.EMI}
            onLoading={payment.setCardFormBusy}
            onSubmitSuccess={order.payWithNewCard}
            onCallBinPromotion={choice.binTyped}
            onUpdateTotalDescription={(emiDescription) => choice.enter({ emiDescription })}
          />
        )}
      />
      {mayAddCard && isIOS && (
        <TextLink
          title={addCard.title}
          icon={chevron.onward()}
          iconRight
          iconColor={theme.colors.primaryColor}
          touchableStyle={styles.add}
          onPress={addCard.onPress}
          testIdButton={addCard.testId}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 10 }, add: { alignSelf: 'flex-start' } });
