import { Image, StyleSheet, View } from 'react-native';
import { BackArrow } from '#/components/atoms/BackArrow';
import { BrandLink } from '#/components/atoms/BrandLink';
import { buttonCase } from '#/components/atoms/buttonCase';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { I18nService } from '#/i18n/I18nService';
import { raised } from '#/platform/look/raised';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';

interface Props {
  /** The title. */
  leftButtonText?: string;
  /** The link that clears the filters. */
  rightButtonText: string;
  shouldShowClearAll: boolean;
  onClearAllPress: () => void;
  /** Shows an arrow in place of the cross. */
  displayBackArrow?: boolean;
  onCrossPress: () => void;
}

const isIOS = PlatformUtils.isIOS();

/** The title bar of the refine screens. */
export const NavBarFilter = (props: Props) => (
  <>
    <View style={styles.bar}>
      <View style={styles.start}>
        {props.displayBackArrow ? (
          <BackArrow onBackPress={props.onCrossPress} />
        ) : (
          <Touchable
            role="button"
            accessibilityLabel={I18nService.t('common:close')}
            style={styles.cross}
            onPress={props.onCrossPress}
            {...AutomationUtils.testProps('toFilterCross')}
          >
            <Image source={Images.navigationClose} style={styles.picture} />
          </Touchable>
        )}
      </View>
      <Text
        type="large"
        textType="medium"
        role="heading"
        numberOfLines={1}
        maxFontSizeMultiplier={1.5}
        style={[styles.title, isIOS && styles.centred]}
        {...AutomationUtils.testProps('txtLeftText')}
      >
        {props.leftButtonText}
      </Text>
      <View style={styles.end}>
        {props.shouldShowClearAll && (
          <BrandLink
            size="small"
            maxFontSizeMultiplier={theme.viewport.barLetterScale}
            title={buttonCase(props.rightButtonText)}
            containerStyle={styles.linkBox}
            onPress={props.onClearAllPress}
            testIdButton="btnClearAll"
            testIdTitle="txtClearAll"
          />
        )}
      </View>
    </View>
    <Divider />
  </>
);

const { colors, layout } = theme;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: layout.navToolbarHeight,
    paddingHorizontal: layout.navToolbarPadding,
    backgroundColor: isIOS ? colors.snow : colors.white,
    ...raised(8),
  },
  // As wide as the other side on iOS, where the title stands in the middle.
  start: { flex: isIOS ? 0.4 : 0.2, alignItems: 'flex-start' },
  title: { flex: 1 },
  centred: { textAlign: 'center' },
  end: { flex: 0.4, minWidth: theme.viewport.isTight ? theme.viewport.width / 4 : 0, alignItems: 'flex-end' },
  cross: { margin: -10, padding: 10 },
  picture: { width: 24, height: 24 },
  linkBox: { paddingHorizontal: 0 },
});
