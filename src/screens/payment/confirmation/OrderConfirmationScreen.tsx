import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { useFieldInSight } from '#/components/forms/useFieldInSight';
import { useHold } from '#/components/hooks/useHold';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { HardwareBackHandler } from '#/components/organisms/HardwareBackHandler';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { CloseToolbar } from '#/components/page/CloseToolbar';
import { Page } from '#/components/page/Page';
import { useModel } from '#/features/modelSelector';
import type { OrderModel } from '#/features/order/models/OrderModel';
import { OrderSelector } from '#/features/order/OrderSelector';
import { ReferralSelector } from '#/features/referral/ReferralSelector';
import { UserSelector } from '#/features/user/UserSelector';
import { useTranslation } from '#/i18n/useTranslation';
import { NavigationUtils } from '#/links/NavigationUtils';
import { type ScreenProps, useAppNavigation } from '#/navigation/AppNavigation';
import type { OrderConfirmationParams } from './OrderConfirmationParams';
import { OrderSections } from './OrderSections';
import { NpsRatingSheet } from './rating/NpsRatingSheet';
import { type Confirmation, useConfirmation } from './useConfirmation';

// Going back would lead into a checkout that is paid.
const leave = NavigationUtils.resetStackAndGoToHome;

export function OrderConfirmationScreen({ navigation, route }: ScreenProps<OrderConfirmationParams>) {
  const { t } = useTranslation();
  const confirmation = useConfirmation(navigation, route.params);
  const { data } = confirmation;
  return (
    <Page
      header={<CloseToolbar title={t('screenTitle:orderConfirmation')} onClose={leave} />}
      avoidsKeyboard
      isChanging={confirmation.isSending}
    >
      <HardwareBackHandler onBack={leave} navigation={navigation} />
      <ContentStateView
        empty={!data}
        renderComponent={data && <Content data={data} confirmation={confirmation} />}
      />
    </Page>
  );
}

function Content({ data, confirmation }: { data: OrderModel; confirmation: Confirmation }) {
  const { order } = data;
  const navigation = useAppNavigation();
  const scroller = useFieldInSight();
  const npsCategories = useModel(OrderSelector.npsRatingCategories);
  const [shouldShowNpsModel, setShowNpsModel] = useState(true);
  const closeSheet = () => setShowNpsModel(false);
  const referralLoads = [
    useSelector(ReferralSelector.getReferralDiscountLoading),
    useSelector(UserSelector.getUserReferralLoading),
  ];
  const isHeld = useHold(referralLoads.includes(true));
  return (
    <View style={styles.content}>
      <View style={styles.content}>
        <ScrollView keyboardShouldPersistTaps="handled" {...scroller}>
          <SafeAreaView edges={['bottom']}>
            <OrderSections data={data} confirmation={confirmation} />
          </SafeAreaView>
        </ScrollView>
        <SpinnerOverlay visible={isHeld} />
      </View>
      {npsCategories && shouldShowNpsModel && !order.isCartTypeGiftCard && (
        <HardwareBackHandler onBack={closeSheet} navigation={navigation}>
          <NpsRatingSheet
            npsCategories={npsCategories}
            orderID={order.code}
            userName={order.user.name}
            keepShoppingPressed={closeSheet}
          />
        </HardwareBackHandler>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, overflow: 'hidden' },
});
