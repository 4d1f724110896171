import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Pane } from '#/components/atoms/Pane';
import { Text } from '#/components/atoms/Text';
import { CheckoutButton } from '#/components/checkout/CheckoutButton';
import { CheckoutTermsAgreement } from '#/components/checkout/CheckoutTermsAgreement';
import { AssemblyInfoView } from '#/components/delivery/AssemblyInfoView';
import { CollectorContactForm, type CollectorFormHandle } from '#/components/delivery/CollectorContactForm';
import { PageFooter } from '#/components/page/PageFooter';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { ChosenStore } from '../mode/ChosenStore';
import { offersCollection } from '../mode/modeRules';
import { pickUpTexts } from '../mode/pickUpTexts';
import { RadioCard } from '../mode/RadioCard';
import { ShippingSummary } from '../summary/ShippingSummary';
import type { ShippingProps } from '../useShipping';
import { Column } from './Column';
import { Heading } from './Heading';
import { HomeDeliverySection } from './HomeDeliverySection';

const { colors } = theme;

/** A radio for each way, what that way asks under them, and one button at the bottom. */
export function AndroidLayout(props: ShippingProps) {
  const { t } = useTranslation('checkOut');
  const { shipping, record } = props;
  const { checkout, mode, collection, area, proceed } = shipping;
  const { isFromBasket } = checkout;
  const { hasPickUpPoints } = mode.offer;
  const collectorForm = useRef<CollectorFormHandle>(undefined);
  const isHome = mode.mode === 'home';
  const place = isHome ? undefined : mode.place;

  function onBottomButtonPress(): void {
    if (isHome) proceed.deliver();
    else if (place) collectorForm.current?.handleSubmit();
    else proceed.refuseWithoutMode();
  }

  return (
    <>
      <Column>
        <Heading title={t('selectShippingMethod')} />
        {hasPickUpPoints && (
          <Text textType="bold" style={styles.stations}>
            {pickUpTexts.stations(collection.isFodelCODAvailable)}
          </Text>
        )}
        {collection.needsAssembly && <AssemblyInfoView message={t('selfAssemblyMessage')} />}
        {offersCollection(mode.offer) && (
          <RadioCard
            title={t('myAccount:clickCollect')}
            message={t('collectOrderMessage')}
            isChosen={!!place}
            onPress={collection.choose}
          />
        )}
        {place && (
          <ChosenStore
            place={place}
            isFromBasket={isFromBasket}
            mayBecomeDefault={checkout.isUserLoggedIn && !hasPickUpPoints}
            isDefaultStore={mode.isDefaultStore}
            onSelectStore={collection.changePlace}
            onSetDefaultStorePress={mode.toggleDefaultStore}
          />
        )}
        <RadioCard
          title={t('homeDelivery')}
          message={t('homeDeliveryMessage')}
          isChosen={isHome}
          onPress={() => mode.choose('home')}
        />
        <Divider />
        <Pane isShown={isHome} style={styles.blocks}>
          <HomeDeliverySection {...props} />
          <ShippingSummary record={record} area={area} />
        </Pane>
        <Pane isShown={!!place}>
          <CollectorContactForm
            fullName={collection.userDetails.customerName}
            email={collection.userDetails.customerEmail}
            mobileNo={collection.userDetails.customerMobileNumber}
            keeper={checkout.kept}
            isShowSubmit={hasPickUpPoints}
            isFromBasket={isFromBasket}
            onValueChange={(form) => {
              collectorForm.current = form;
            }}
            onSubmitPress={proceed.collectBy}
          />
        </Pane>
      </Column>
      {(isHome || !(hasPickUpPoints || collection.pickupPoint)) && (
        <PageFooter>
          <CheckoutTermsAgreement />
          <CheckoutButton
            title={t('proceedToPayment').toUpperCase()}
            isFromBasket={isFromBasket}
            onPress={onBottomButtonPress}
          />
        </PageFooter>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  stations: { color: colors.greenFree },
  blocks: { gap: 16 },
});
