import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { useTranslation } from '#/i18n/useTranslation';
import { textStart } from '#/platform/look/mirror';
import { raised } from '#/platform/look/raised';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { GlyphName } from '#/theme/icons/glyphs';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { BrandLink } from '../atoms/BrandLink';
import { Button } from '../atoms/Button';
import { Text } from '../atoms/Text';

const { colors, layout } = theme;
const isIOS = PlatformUtils.isIOS();

interface Props {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The way back in place of the way out; both call `onClosePress`. */
  showBackButton?: boolean;
  onClosePress?: () => void;
  /** Of Android's cross. */
  iconColor?: string;
}

const backGlyph = (): GlyphName | undefined =>
  I18nService.select<GlyphName>(
    isIOS
      ? { ltr: 'keyboard-arrow-left', rtl: 'keyboard-arrow-right' }
      : { ltr: 'arrow-left', rtl: 'arrow-right' },
  );

/** The header of screens that open as modals. */
export function ModalNavToolbar({
  title,
  titleStyle,
  containerStyle,
  showBackButton,
  onClosePress,
  iconColor,
}: Props) {
  const { t } = useTranslation();
  const place = {
    containerStyle: styles.button,
    touchableStyle: [styles.buttonPlace, isIOS && styles.iosPlace],
    onPress: onClosePress,
    ignoresSecondTap: true,
  };
  return (
    <View style={[styles.bar, containerStyle]}>
      {showBackButton ? (
        <Button
          {...place}
          type="ghost"
          icon={backGlyph()}
          iconSize={32}
          iconStyle={styles.backGlyph}
          accessibilityLabel={I18nService.t('fodel:back')}
          testIdTitle="txtBackButton"
          testIdButton="btnBackButton"
        />
      ) : isIOS ? (
        <BrandLink
          {...place}
          title={t('close')}
          maxFontSizeMultiplier={1.3}
          testIdTitle="ttlCloseButton"
          testIdButton="btnCloseButton"
        />
      ) : (
        <Button
          {...place}
          type="ghost"
          icon="clear"
          iconSize={24}
          iconColor={iconColor}
          accessibilityLabel={t('close')}
          testIdTitle="ttlClearButton"
          testIdButton="btnClearButton"
        />
      )}
      <Text
        type="large"
        textType="medium"
        numberOfLines={1}
        maxFontSizeMultiplier={1.5}
        accessibilityRole="header"
        style={[styles.title, titleStyle]}
        {...AutomationUtils.testProps('txtScreenTitle')}
      >
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: '100%',
    minHeight: isIOS ? 44 : 62,
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: layout.navToolbarPadding,
    backgroundColor: isIOS ? colors.snow : colors.white,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGray,
    ...raised(8),
  },
  title: isIOS ? { marginHorizontal: 56, textAlign: 'center' } : { marginHorizontal: 36, ...textStart },
  // As high as the bar: a finger finds it, and it stands in the middle.
  buttonPlace: { position: 'absolute', top: 0, bottom: 0, start: 6, zIndex: 1 },
  button: isIOS
    ? { flex: 1, paddingHorizontal: 2, paddingVertical: 0, borderColor: 'transparent' }
    : { flex: 1, paddingHorizontal: 8, paddingVertical: 1, borderColor: 'transparent' },
  // The broad arrow keeps its distance from the title.
  backGlyph: { marginHorizontal: -6 },
  // In line with every other header's word or arrow.
  iosPlace: { start: layout.navToolbarPadding - 2 },
});
