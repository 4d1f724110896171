import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { TextLink } from '#/components/checkout/TextLink';
import { SearchBar } from '#/components/molecules/SearchBar';
import { TitledPage } from '#/components/page/TitledPage';
import { useTranslation } from '#/i18n/useTranslation';
import type { StoreModel } from '#/models/StoreModel';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { ClickCollectStoreItem } from './ClickCollectStoreItem';
import { storeRows } from './storeListRules';

export interface StoreSearchParams {
  readonly stores: readonly StoreModel[];
  readonly selectedStore?: StoreModel;
  readonly onSelectedStore: (rmsStoreCode: string) => void;
  readonly searchHint: string;
  readonly isFromMyAccount: boolean;
}

/** The map's stores as a list, searched by their addresses. */
export function StoreSearchScreen({ navigation, route }: ScreenProps<StoreSearchParams>) {
  const { stores = [], selectedStore, onSelectedStore, searchHint, isFromMyAccount } = route.params;
  const { t } = useTranslation('checkOut');
  const [searchKey, search] = useState<string>();
  const [isCancelShown, setCancelShown] = useState(false);
  const isIOS = PlatformUtils.isIOS();
  const reset = () => search('');

  function pick({ rmsStoreCode }: StoreModel): void {
    onSelectedStore?.(rmsStoreCode);
    if (isIOS || isFromMyAccount) navigation.goBack();
    else navigation.navigate(routeInStack(navigation.stackId, RouteNames.shipping));
  }

  return (
    <TitledPage title={isIOS && !isCancelShown ? t('selectStoreTitle') : undefined}>
      <SearchBar
        autofocus
        searchString={searchKey}
        searchHint={searchHint}
        showIconRight={false}
        showBackArrow={!isIOS}
        bubbleShowCancel={setCancelShown}
        onLeftButtonPress={() => navigation.goBack()}
        onChangeText={search}
        onSubmit={({ text }) => search(text)}
        onRightButtonPress={reset}
      />
      <FlatList
        data={storeRows(stores, selectedStore?.rmsStoreCode, searchKey)}
        keyExtractor={({ store }) => String(store.index)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ItemSeparatorComponent={Divider}
        renderItem={({ item: { store, isTicked } }) => (
          <Touchable
            accessibilityRole="button"
            testID="toStoreRow"
            style={styles.row}
            onPress={() => pick(store)}
          >
            <ClickCollectStoreItem
              store={store}
              isSelected={isTicked}
              addressNumberLines={4}
              workingHoursTitle={isIOS ? undefined : t('workingHoursTitle')}
            />
          </Touchable>
        )}
        ListEmptyComponent={
          <View style={styles.empty}>
            <Text type="regular" style={styles.centred}>
              {t('noStoreFoundInSearch')}
            </Text>
            <Text type="regular" textType="bold" style={styles.centred}>{`"${searchKey ?? ''}"`}</Text>
            <TextLink title={t('viewFullStore')} onPress={reset} />
          </View>
        }
      />
    </TitledPage>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: theme.layout.screenPadding },
  row: { paddingVertical: 16 },
  empty: { alignItems: 'center', gap: 8, paddingVertical: 48 },
  centred: { textAlign: 'center' },
});
