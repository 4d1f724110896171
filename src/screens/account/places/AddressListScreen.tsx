import { StyleSheet, View } from 'react-native';
import type { AddressListParams } from '#/components/address/AddressListParams';
import { AlertText } from '#/components/atoms/AlertText';
import { Button } from '#/components/atoms/Button';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { AlphabetSectionList } from './AlphabetSectionList';
import { firstLevelTexts } from './firstLevelTexts';
import { PickerPage } from './PickerPage';
import { PlaceRow, placeRowHeight } from './PlaceRow';
import { useTwoSteps } from './useTwoSteps';

const { colors, layout } = theme;

/** Picks the two levels of an address, one after the other. */
export function AddressListScreen({ navigation, route }: ScreenProps<AddressListParams>) {
  const { t } = useTranslation();
  const { isAddingShippingAddress: isShipping = true } = route.params;
  const { first, isSecondStep, isFirstEmpty, entries, pick, showFirstStep } = useTwoSteps(
    route.params,
    isShipping,
  );

  const searchAddress = () =>
    navigation.navigate(routeInStack(navigation.stackId, RouteNames.addressSearchList), {
      regionNames: entries,
      onCallBackAddressSelector: pick,
      isAddingShippingAddress: isShipping,
    });

  const tab = { type: 'ghost', size: 'small', touchableStyle: styles.tabPlace } as const;
  return (
    <PickerPage isShipping={isShipping}>
      <View style={styles.head}>
        <View style={styles.tabs}>
          <Button
            {...tab}
            title={
              first?.label ?? t(isShipping ? firstLevelTexts().select : 'myAccount:selectBillingCountry')
            }
            icon={first && 'check'}
            iconRight
            iconColor={colors.primaryColor}
            containerStyle={[styles.box, styles.tab, !first && styles.awaited]}
            onPress={showFirstStep}
            testIdButton="btnFirstStep"
          />
          <Button
            {...tab}
            title={t('area')}
            disabled={!isSecondStep}
            containerStyle={[styles.box, styles.tab, first && styles.awaited]}
            testIdButton="btnSecondStep"
          />
        </View>
        <Button
          type="ghost"
          size="small"
          title={t(isShipping ? firstLevelTexts().search : 'searchCountry')}
          titleStyle={styles.hint}
          icon={PlatformUtils.isIOS() ? 'search' : 'android-search'}
          iconSize={PlatformUtils.isIOS() ? 16 : 22}
          iconColor={colors.gray}
          containerStyle={[styles.box, styles.search]}
          onPress={searchAddress}
          testIdButton="btnSearchAddress"
        />
      </View>
      {isFirstEmpty && (
        <AlertText type="small" style={styles.band}>
          {t('myAccount:errorForAreaSelector', { selectedRegion: first?.label ?? '' })}
        </AlertText>
      )}
      <AlphabetSectionList
        key={String(isSecondStep)} // each step begins at its top
        data={entries}
        itemHeight={placeRowHeight}
        renderItem={(entry) => (
          <PlaceRow
            name={entry.value}
            isChosen={!isSecondStep && entry.key === first?.value}
            onPress={() => pick(entry)}
          />
        )}
      />
    </PickerPage>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12, paddingHorizontal: layout.screenPadding, paddingVertical: 16 },
  tabs: { flexDirection: 'row', gap: 10 },
  tabPlace: { flex: 1 },
  tab: { flexGrow: 1 },
  box: { minHeight: 44, paddingHorizontal: 12, borderWidth: 1, borderColor: colors.lightgray },
  awaited: { borderColor: colors.primaryColor },
  search: { justifyContent: 'flex-start', gap: 6 },
  hint: { color: colors.gray },
  band: {
    paddingHorizontal: layout.screenPadding,
    paddingVertical: 10,
    color: colors.saleRed,
    backgroundColor: colors.lightPink,
  },
});
