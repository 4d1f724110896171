import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { PermissionService } from '#/components/map/PermissionService';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { ClosablePage } from '#/components/page/ClosablePage';
import { ConfigHelper } from '#/config/ConfigHelper';
import { useModel } from '#/features/modelSelector';
import { LocationUtils } from '#/features/storeLocator/LocationUtils';
import { StoreLocatorActions } from '#/features/storeLocator/StoreLocatorActions';
import { StoreLocatorSelector } from '#/features/storeLocator/StoreLocatorSelector';
import { useTranslation } from '#/i18n/useTranslation';
import { StoreLocatorHeader } from './StoreLocatorHeader';
import { StoreLocatorMapView } from './StoreLocatorMapView';
import { storeLocatorEvents } from './storeLocatorEvents';

/** The brand's stores in the country. One call brings them all; the pickers only narrow what the map shows. */
export function StoreLocationScreen() {
  const { t } = useTranslation('discovery');
  const dispatch = useDispatch();
  const all = useModel(StoreLocatorSelector.getServiceList);
  const regions = useModel(StoreLocatorSelector.getLocationDropdownList);
  const [{ region, city }, pick] = useState({ region: '', city: '' });
  const [mayLocate, setMayLocate] = useState(false);
  const isInFront = useIsFocused();
  const hasCities = ConfigHelper.isOrvellaIn();
  const stores = useMemo(
    () => (hasCities ? LocationUtils.storesListIn(all, city) : LocationUtils.storeList(all, region)),
    [all, hasCities, region, city],
  );

  useEffect(() => {
    storeLocatorEvents.opened().forEach(dispatch);
    PermissionService.permissionChecker().then(setMayLocate);
    dispatch(StoreLocatorActions.getLocation());
  }, [dispatch]);

  return (
    <ClosablePage title={t('storeLocator')}>
      <ContentStateView
        error={useSelector(StoreLocatorSelector.getError)}
        onErrorPress={() => dispatch(StoreLocatorActions.getLocation())}
        renderComponent={
          <>
            <StoreLocatorHeader
              regions={regions}
              region={region}
              cities={hasCities ? LocationUtils.getServiceList(all, region) : undefined}
              city={city}
              onRegionPick={(value) => pick({ region: value, city: value === region ? city : '' })}
              onCityPick={(value) => pick({ region, city: value })}
            />
            <StoreLocatorMapView
              stores={stores}
              showsOwnPosition={mayLocate && isInFront}
              onStorePress={(store) => dispatch(storeLocatorEvents.storePressed(store))}
            />
          </>
        }
      />
      <SpinnerOverlay visible={useSelector(StoreLocatorSelector.isLoading)} />
    </ClosablePage>
  );
}
