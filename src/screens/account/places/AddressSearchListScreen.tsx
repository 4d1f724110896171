import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { SearchBar } from '#/components/molecules/SearchBar';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { arabicLetters } from '#/utils/arabicLetters';
import type { Entry } from './buildAlphabetSections';
import { firstLevelTexts } from './firstLevelTexts';
import { PickerPage } from './PickerPage';
import { PlaceRow } from './PlaceRow';

export interface AddressSearchListParams {
  readonly regionNames?: readonly Entry[];
  readonly onCallBackAddressSelector?: (entry: Entry) => void;
  readonly isAddingShippingAddress?: boolean;
}

/** Finds one of the picker's entries by a part of its name. */
export function AddressSearchListScreen({ navigation, route }: ScreenProps<AddressSearchListParams>) {
  const { regionNames = [], onCallBackAddressSelector, isAddingShippingAddress = true } = route.params;
  const { t } = useTranslation();
  const [searchKey, setSearchKey] = useState('');
  const [matches, setMatches] = useState<readonly Entry[]>([]);

  function search(text: string): void {
    setSearchKey(text);
    setMatches(regionNames.filter(({ value }) => arabicLetters.isFound(value, text)));
  }
  function pick(entry: Entry): void {
    onCallBackAddressSelector?.(entry);
    navigation.goBack();
  }

  return (
    <PickerPage isShipping={isAddingShippingAddress}>
      <SearchBar
        autofocus
        showIconRight={false}
        searchString={searchKey}
        searchHint={t(isAddingShippingAddress ? firstLevelTexts().search : 'screenTitle:search')}
        onChangeText={search}
        onRightButtonPress={() => setSearchKey('')}
      />
      <FlatList
        data={matches}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        renderItem={({ item }) => <PlaceRow name={item.value} onPress={() => pick(item)} />}
        ListEmptyComponent={
          searchKey.trim() === '' ? null : (
            <Text type="small" isMuted style={styles.none}>
              {t('noResult')}
            </Text>
          )
        }
      />
    </PickerPage>
  );
}

const styles = StyleSheet.create({
  none: { padding: 24, textAlign: 'center' },
});
