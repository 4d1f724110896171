import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { useLocationAccess } from '#/components/map/useLocationAccess';
import { SearchBar } from '#/components/molecules/SearchBar';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { ClosablePage } from '#/components/page/ClosablePage';
import { type PlaceSuggestion, PlacesService } from '#/features/pickUp/PlacesService';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { watchAppState } from '#/platform/device/appState';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { tellFailure } from '../tellFailure';
import { NoLocationPermissionView } from './NoLocationPermissionView';
import type { FodelPlacesListParams } from './PickUpParams';
import { usePlaceSuggestions } from './usePlaceSuggestions';

const { colors, layout } = theme;

/** The search for an area or a street to look for pickup points in. */
export function FodelPlacesListScreen({ navigation, route }: ScreenProps<FodelPlacesListParams>) {
  const { t } = useTranslation('fodel');
  const access = useLocationAccess();
  const [text, setText] = useState('');
  const suggestions = usePlaceSuggestions(text);

  const check = useEffectEvent(() => void access.check());
  useEffect(() => {
    check();
    // Android's own question takes the app out of the foreground: there this would ask for ever.
    return PlatformUtils.isIOS() ? watchAppState(() => check()) : undefined;
  }, []);

  const choose = useSingleRun(async (suggestion: PlaceSuggestion) => {
    const place = await PlacesService.detailOf(suggestion);
    if (!navigation.isFocused()) return;
    if (!place) return tellFailure();
    route.params.onPlaceSelectedCallback?.(place);
    navigation.goBack();
  });

  return (
    <ClosablePage title={t('checkOut:selectStoreTitle')}>
      {access.hasLocationPermission ? (
        <>
          <SearchBar
            autofocus
            disableCancel
            searchString={text}
            searchHint={t('searchStorePlaceHolderDefault')}
            showIconRight={false}
            onChangeText={setText}
            onRightButtonPress={() => setText('')}
          />
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
            {suggestions.map((suggestion) => (
              <Touchable
                key={suggestion.place_id}
                accessibilityRole="button"
                style={styles.row}
                onPress={() => choose.run(suggestion)}
              >
                <Icon name="marker" size={18} color={colors.lightGrayTwo} />
                <Text type="regular" style={styles.words}>
                  {suggestion.description}
                </Text>
              </Touchable>
            ))}
            {suggestions.length > 0 && (
              <Text type="smaller" isMuted style={styles.attribution}>
                {t('placesAttribution')}
              </Text>
            )}
          </ScrollView>
        </>
      ) : (
        <NoLocationPermissionView onAllowLocationPress={access.allow} />
      )}
      <SpinnerOverlay visible={choose.isBusy} />
    </ClosablePage>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: layout.screenPadding },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderColor: colors.lightGray,
  },
  words: { flex: 1 },
  attribution: { alignSelf: 'flex-end', paddingVertical: 8 },
});
