import { StyleSheet } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Pane } from '#/components/atoms/Pane';
import { CheckoutButton } from '#/components/checkout/CheckoutButton';
import { CheckoutTermsAgreement } from '#/components/checkout/CheckoutTermsAgreement';
import { useTranslation } from '#/i18n/useTranslation';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { offersCollection } from '../mode/modeRules';
import { ThreeTabs } from '../mode/ThreeTabs';
import { TwoTabs } from '../mode/TwoTabs';
import { ShippingSummary } from '../summary/ShippingSummary';
import type { ShippingProps } from '../useShipping';
import { CollectionPanel } from './CollectionPanel';
import { Column } from './Column';
import { Heading } from './Heading';
import { HomeDeliverySection } from './HomeDeliverySection';

/** The layout of iOS and the two of the experiment: a tab for each way, and its panel under them. */
export function TabbedLayout(props: ShippingProps) {
  const { t } = useTranslation('checkOut');
  const { shipping, record } = props;
  const { checkout, mode, area, proceed } = shipping;
  const isHome = mode.mode === 'home';
  return (
    <>
      {offersCollection(mode.offer) &&
        (mode.layout === 'threeTab' ? (
          <ThreeTabs record={record} mode={mode.mode} onChoose={mode.choose} />
        ) : (
          <TwoTabs mode={mode.mode} onChoose={mode.choose} />
        ))}
      {collectionTabs.map((tab) => (
        <Pane key={tab} isShown={tab === mode.mode} style={styles.fill}>
          <CollectionPanel {...props} tab={tab} />
        </Pane>
      ))}
      <Pane isShown={isHome} style={styles.fill}>
        <Column>
          {mode.layout !== 'ios' && PlatformUtils.isIOS() && (
            <Heading isLarge title={t('addShippingAddress')} />
          )}
          <HomeDeliverySection {...props} />
          <CheckoutButton
            title={t('proceedToPayment')}
            isFromBasket={checkout.isFromBasket}
            onPress={proceed.deliver}
          />
          <CheckoutTermsAgreement />
          <Divider />
          <ShippingSummary record={record} area={area} />
        </Column>
      </Pane>
    </>
  );
}

const collectionTabs = ['store', 'pickUp'] as const;

const styles = StyleSheet.create({ fill: { flex: 1 } });
