import { StyleSheet, View } from 'react-native';
import { BottomFunnelMessageView } from '#/components/checkout/BottomFunnelMessageView';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { HardwareBackHandler } from '#/components/organisms/HardwareBackHandler';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { ClosablePage } from '#/components/page/ClosablePage';
import { BottomFunnelMessagePage } from '#/config/BottomFunnelMessagePage';
import { ConfigHelper } from '#/config/ConfigHelper';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { ProductsNotAvailableSheet } from './area/ProductsNotAvailableSheet';
import { AndroidLayout } from './layouts/AndroidLayout';
import { TabbedLayout } from './layouts/TabbedLayout';
import { offersCollection } from './mode/modeRules';
import type { ShippingParams } from './ShippingParams';
import { useShipping } from './useShipping';

/** The step of checkout between the basket, or "buy now", and payment. */
export function ShippingScreen({ navigation, route }: ScreenProps<ShippingParams>) {
  const { t } = useTranslation('screenTitle');
  const shipping = useShipping(route.params);
  const { checkout, mode, undeliverable } = shipping;
  const { record } = checkout;
  const basketTitle = offersCollection(mode.offer) ? 'checkout' : 'deliverTo';
  const Layout = mode.layout === 'android' ? AndroidLayout : TabbedLayout;
  // Who collects has no need of the area.
  const isCovered = undeliverable.isOpen && (!mode.mode || mode.mode === 'home');

  return (
    <View style={styles.fill}>
      <ClosablePage title={t(checkout.isFromBasket ? basketTitle : 'buyNow')}>
        <ContentStateView
          error={checkout.error}
          onErrorPress={undeliverable.reload}
          renderComponent={
            <View style={[styles.fill, isCovered && styles.covered]} aria-hidden={isCovered}>
              <BottomFunnelMessageView
                message={ConfigHelper.bottomFunnelMessage(BottomFunnelMessagePage.shippingPage)}
              />
              {record && <Layout shipping={shipping} record={record} />}
            </View>
          }
        />

        <SpinnerOverlay visible={shipping.isBusy && !isCovered} />
      </ClosablePage>
      {isCovered && (
        <HardwareBackHandler navigation={navigation} onBack={undeliverable.close}>
          <ProductsNotAvailableSheet
            data={undeliverable.entries}
            loading={shipping.isBusy}
            onCloseModal={undeliverable.close}
            onChangeAreaPress={undeliverable.changeArea}
            onDeleteProduct={undeliverable.remove}
          />
        </HardwareBackHandler>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, covered: { opacity: 0.3, pointerEvents: 'none' } });
