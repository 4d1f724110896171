import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { regionAt } from '#/components/map/geometry';
import { StoreMap } from '#/components/map/StoreMap';
import { SearchOpener } from '#/components/molecules/SearchOpener';
import { ConfigHelper } from '#/config/ConfigHelper';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import type { StoreModel } from '#/models/StoreModel';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { numberedMarker } from './numberedMarker';
import { StoreCards } from './StoreCards';
import { searchHintKey } from './storeListRules';
import type { StoreChoice } from './useStoreChoice';

const { viewport } = theme;
const span = (0.02 * viewport.width) / viewport.height;

interface Props {
  /** At least one, numbered. */
  data: readonly StoreModel[];
  choice: StoreChoice;
  isFromMyAccount?: boolean;
  /** Without it the map fills its screen. */
  mapHeight?: number;
  /** By the button of a card, and by a row of the list. */
  onCardSelect?: (rmsStoreCode: string) => void;
  onListSelect?: (rmsStoreCode: string) => void;
}

/** The stores on a map that follows their cards, under the way to their list. */
export function ClickCollectStoreMap({ data, choice, isFromMyAccount = false, mapHeight, ...props }: Props) {
  const { onCardSelect = choice.select, onListSelect = choice.select } = props;
  const { selected, activeIndex } = choice;
  const navigation = useAppNavigation();
  const isUserLoggedIn = useSelector(UserSelector.isUserLoggedIn);
  const { latitude, longitude } = data[activeIndex].geoPoint;
  const region = useMemo(() => regionAt({ latitude, longitude }, span), [latitude, longitude]);
  const searchHint = I18nService.t(searchHintKey(ConfigHelper.getCountryCode()));

  const openList = () =>
    navigation.navigate(
      isFromMyAccount
        ? RouteNames.myAccountStoreSearch
        : routeInStack(navigation.stackId, RouteNames.storeSearch),
      {
        stores: data,
        selectedStore: selected,
        onSelectedStore: onListSelect,
        searchHint,
        isFromMyAccount,
      },
    );

  return (
    <View style={[styles.frame, mapHeight ? { minHeight: mapHeight } : styles.fill]}>
      <StoreMap
        isStill
        region={region}
        bottomInset={100}
        markers={data.map((store, index) =>
          numberedMarker(store, store === selected || store.isDefault, index === activeIndex),
        )}
      />
      <SearchOpener hint={searchHint} style={styles.search} onPress={openList} />
      <View>
        <StoreCards
          stores={data}
          choice={choice}
          mayReselect={!isFromMyAccount}
          asksForDefault={!isFromMyAccount && isUserLoggedIn}
          onStoreSelectPress={onCardSelect}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The gap keeps the marker in sight above a high card.
  frame: { justifyContent: 'space-between', gap: 110 },
  fill: { flex: 1 },
  search: { marginHorizontal: theme.layout.screenPadding, marginTop: 12 },
});
