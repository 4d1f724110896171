import { AssemblyInfoView } from '#/components/delivery/AssemblyInfoView';
import { I18nService } from '#/i18n/I18nService';
import { BannerInvitation, PickUpInvitation, StoreInvitation } from '../mode/Invitations';
import type { ShippingProps } from '../useShipping';

/** What stands under a tab of collection. Each panel scrolls by itself. */
export function CollectionPanel(props: ShippingProps) {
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

function Panel({ shipping: { collection, experience } }: ShippingProps) {
  const search = { onSearch: collection.searchPoints, onNearby: collection.showPointsNearby };
  switch (collection.panel) {
    case 'storeInvitation':
      return <StoreInvitation {...search} />;
    case 'pickUpInvitation':
      return <PickUpInvitation {...search} takesCash={collection.isFodelCODAvailable} />;
    case 'bannerInvitation':
      return <BannerInvitation {...search} banner={experience.banner} />;
    case 'storeSelection':
    case 'finder':
    case 'chosenPoint':
      return null;
  }
}
