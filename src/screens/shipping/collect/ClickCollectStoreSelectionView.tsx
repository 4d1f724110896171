import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Pane } from '#/components/atoms/Pane';
import { CheckoutTermsAgreement } from '#/components/checkout/CheckoutTermsAgreement';
import { CollectorContactForm, type CollectorKeeper } from '#/components/delivery/CollectorContactForm';
import type { CollectionRecord } from '#/features/shipping/HandOff';
import type { ClickAndCollectCustomerData } from '#/features/shipping/models/ClickAndCollectCustomerData';
import { useTranslation } from '#/i18n/useTranslation';
import type { StoreModel } from '#/models/StoreModel';
import { theme } from '#/theme/theme';
import { Column } from '../layouts/Column';
import { Heading } from '../layouts/Heading';
import { ClickCollectStoreMap } from './ClickCollectStoreMap';
import { useStoreChoice } from './useStoreChoice';

interface Props {
  storeList: readonly StoreModel[];
  userDetails?: ClickAndCollectCustomerData;
  keeper?: CollectorKeeper;
  isFromMyAccount?: boolean;
  /** Whether the panel around it shows. */
  isShown?: boolean;
  isFromBasket?: boolean;
  renderOrderSummary?: ReactNode;
  onSubmitPress: (collection: CollectionRecord) => void;
}

/** One page on which a store is selected and its collector named. */
export function ClickCollectStoreSelectionView({
  storeList,
  userDetails,
  isFromMyAccount,
  isShown = true,
  ...props
}: Props) {
  const { t } = useTranslation('checkOut');
  const choice = useStoreChoice(storeList);
  const { selected, isDefaultStore } = choice;
  return (
    <Column>
      <Heading title={t('selectStoreTitle')} note={t('searchDescription')} />
      {/* A map that an iPhone takes apart with its hidden panel comes back without pins. */}
      {isShown && storeList.length > 0 && (
        <View style={styles.edgeToEdge}>
          <ClickCollectStoreMap
            data={storeList}
            choice={choice}
            isFromMyAccount={isFromMyAccount}
            mapHeight={theme.viewport.height * (isFromMyAccount ? 0.63 : 0.45)}
          />
        </View>
      )}
      {/* Whoever collects does so from the next store, too. */}
      <Pane isShown={!!selected} style={styles.blocks}>
        <CollectorContactForm
          fullName={userDetails?.customerName}
          email={userDetails?.customerEmail ?? ''}
          mobileNo={userDetails?.customerMobileNumber}
          keeper={props.keeper}
          isShowSubmit
          isFromBasket={props.isFromBasket}
          onSubmitPress={(collector) =>
            selected &&
            props.onSubmitPress({ ...collector, storeCode: selected.name, defaultPOS: isDefaultStore })
          }
        />
        <CheckoutTermsAgreement />
        <Divider />
        {props.renderOrderSummary}
      </Pane>
    </Column>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -theme.layout.screenPadding },
  blocks: { gap: 16 },
});
