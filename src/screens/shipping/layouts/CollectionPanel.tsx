import { AssemblyInfoView } from '#/components/delivery/AssemblyInfoView';
import { I18nService } from '#/i18n/I18nService';
import { useCurrency } from '#/i18n/useCurrency';
import { ClickCollectStoreSelectionView } from '../collect/ClickCollectStoreSelectionView';
import { BannerInvitation, PickUpInvitation, StoreInvitation } from '../mode/Invitations';
import type { Mode } from '../mode/modeRules';
import { pickUpTexts } from '../mode/pickUpTexts';
import { FodelPickupFinderView } from '../pickUp/FodelPickupFinderView';
import { SelectedPickupPointView } from '../pickUp/SelectedPickupPointView';
import { pageOf } from '../record/ShippingRecord';
import { ShippingSummary } from '../summary/ShippingSummary';
import type { ShippingProps } from '../useShipping';

interface Props extends ShippingProps {
  tab: Mode;
}

/** What stands under a tab of collection. Each panel scrolls by itself. */
export function CollectionPanel(props: Props) {
  const { mode, collection } = props.shipping;
  if (!props.record.cart) return null;
  return (
    <>
      {mode.layout === 'ios' && collection.needsAssembly && (
        <AssemblyInfoView message={I18nService.t('checkOut:selfAssemblyMessage')} />
      )}
      <Panel {...props} />
    </>
  );
}

function Panel({ shipping: { checkout, mode, collection, experience, proceed }, record, tab }: Props) {
  const currency = useCurrency();
  const { pickupPoint } = collection;
  const form = {
    userDetails: collection.userDetails,
    keeper: checkout.kept,
    isFromBasket: checkout.isFromBasket,
    renderOrderSummary: <ShippingSummary record={record} place={pickupPoint} />,
    onSubmitPress: proceed.collect,
  };
  const search = { onSearch: collection.searchPoints, onNearby: collection.showPointsNearby };
  switch (collection.panelUnder(tab)) {
    case 'storeInvitation':
      return <StoreInvitation {...search} />;
    case 'pickUpInvitation':
      return <PickUpInvitation {...search} takesCash={collection.isFodelCODAvailable} />;
    case 'bannerInvitation':
      return <BannerInvitation {...search} banner={experience.banner} />;
    case 'storeSelection':
      return (
        <ClickCollectStoreSelectionView
          {...form}
          isShown={tab === mode.mode}
          storeList={collection.numberedStores}
        />
      );
    case 'finder':
      return (
        <FodelPickupFinderView
          isFodelCODAvailable={collection.isFodelCODAvailable}
          onSearchFocus={collection.searchPoints}
          onShowFodelDetailsPress={collection.showPointsNearby}
        />
      );
    case 'chosenPoint':
      return (
        pickupPoint && (
          <SelectedPickupPointView
            {...form}
            pickupPoint={pickupPoint}
            total={pickUpTexts.pointCost(pickupPoint, pageOf(record), currency)}
            deliveryEstimateMessage={pickUpTexts.estimate(record.deliveryEstimateMessage)}
            onChangePickUpPoint={collection.showPointsNearby}
          />
        )
      );
  }
}
