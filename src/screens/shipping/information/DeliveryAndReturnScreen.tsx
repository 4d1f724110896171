import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { ClosablePage } from '#/components/page/ClosablePage';
import { ConceptActions } from '#/features/concept/ConceptActions';
import { ConceptSelectors } from '#/features/concept/ConceptSelectors';
import { HomeSelector } from '#/features/home/HomeSelector';
import { useModel } from '#/features/modelSelector';
import { I18nService } from '#/i18n/I18nService';
import { NavigationUtils } from '#/links/NavigationUtils';
import { openWebPage } from '#/links/openWebPage';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { ShippingChargesView } from './ShippingChargesView';

/** What the brand charges for shipping, and the way to the whole help page. */
export function DeliveryAndReturnScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const charges = useModel(ConceptSelectors.getDeliveryAndReturn);
  const error = useSelector(ConceptSelectors.getDeliveryAndReturnError);
  const menu = useModel(HomeSelector.getNavigationData);
  useEffect(() => {
    dispatch(ConceptActions.getDeliveryAndReturn());
  }, [dispatch]);

  function onDetailsPress(): void {
    const node = NavigationUtils.getShippingNode(menu);
    if (!node) return;
    const navigationData = I18nService.isRTL
      ? node.navigationData.replace('/en/', '/ar/')
      : node.navigationData;
    openWebPage(navigation, { ...node, navigationData });
  }

  return (
    <ClosablePage title={I18nService.t('discovery:deliveryReturn')}>
      <ContentStateView
        error={error}
        onErrorPress={() => dispatch(ConceptActions.getDeliveryAndReturn())}
        empty={!charges}
        emptyText=""
        renderComponent={
          <ScrollView>
            {charges && <ShippingChargesView data={charges} onDetailsPress={onDetailsPress} />}
          </ScrollView>
        }
      />
    </ClosablePage>
  );
}
