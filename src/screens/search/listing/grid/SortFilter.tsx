import { Image, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** The pill over the products that orders them by best sellers. */
export function SortFilter({ enableSortFilter }: { enableSortFilter: () => void }) {
  const bottom = useSafeAreaInsets().bottom + (PlatformUtils.isAndroid() ? 40 : 12);
  return (
    <Touchable role="button" style={[styles.pill, { bottom }]} onPress={enableSortFilter}>
      <Image source={Images.sortIcon} resizeMode="contain" style={styles.picture} />
      <Text maxFontSizeMultiplier={1.3}>{I18nService.t('discovery:sortByBestseller')}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    // Where room is short, it keeps clear of the chat's button.
    ...(theme.viewport.isTight ? { start: 12 } : { alignSelf: 'center' }),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minWidth: 186,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 80,
    backgroundColor: theme.colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)',
  },
  picture: { width: 16, height: 16 },
});
