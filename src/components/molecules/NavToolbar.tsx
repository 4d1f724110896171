import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ConfigHelper } from '#/config/ConfigHelper';
import { isSecondTap } from '#/platform/device/isSecondTap';
import { raised } from '#/platform/look/raised';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { useTheme } from '#/theme/useTheme';
import { BackArrow } from '../atoms/BackArrow';
import { useFace } from '../atoms/FaceContext';
import { Text, type TextSize } from '../atoms/Text';
import { Touchable } from '../atoms/Touchable';
import type { TextWeight } from '../atoms/useTextAtom';

const { colors, layout, viewport } = theme;

interface Props {
  title?: string;
  titleType?: TextSize;
  titleTextType?: TextWeight;
  titleStyle?: StyleProp<TextStyle>;
  /** So on iOS, and for a logo, unless said otherwise. */
  isTitleCentered?: boolean;
  /** A logo in the title's place: `logoSrc`, else the build's brand. */
  logo?: boolean;
  logoSrc?: ImageSourcePropType | '';
  displayBackArrow?: boolean;
  leftButtonText?: string;
  onBackPress?: () => void;
  displayCross?: boolean;
  displayCrossForAll?: boolean;
  displayCrossColor?: string;
  renderRight?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  leftContainerStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  rightContainerStyle?: StyleProp<ViewStyle>;
  leftTextStyle?: StyleProp<TextStyle>;
}

/** The header of nearly every screen. */
export function NavToolbar(props: Props) {
  const { os } = useFace();
  const { isTitleCentered = os === 'ios' || props.logo, renderRight } = props;
  const isArrowAlone =
    !renderRight && !props.displayCross && (props.displayBackArrow || !props.leftButtonText);
  const side = isTitleCentered && (isArrowAlone ? styles.arrowSide : styles.side);
  const isSnowy = os === 'ios' && !ConfigHelper.isThemeSupport;
  return (
    <SafeAreaView
      edges={['left', 'right']}
      style={[styles.bar, { backgroundColor: isSnowy ? colors.snow : colors.white }, props.containerStyle]}
      {...AutomationUtils.testProps('viwHeader')}
      accessible={false}
    >
      <View style={[os === 'ios' && styles.iosLeft, side, props.leftContainerStyle]}>
        <LeftControl {...props} />
      </View>
      <View style={[styles.middle, isTitleCentered && styles.centeredMiddle, props.titleContainerStyle]}>
        {props.logo ? (
          <Logo source={props.logoSrc} name={props.title} />
        ) : (
          !!props.title && (
            <Text
              type={props.titleType ?? 'large'}
              textType={props.titleTextType ?? 'medium'}
              numberOfLines={1}
              maxFontSizeMultiplier={1.5}
              accessibilityRole="header"
              style={[styles.title, isTitleCentered && styles.centeredTitle, props.titleStyle]}
              {...AutomationUtils.testProps('tToolbarTitle')}
            >
              {props.title}
            </Text>
          )
        )}
      </View>
      <View style={[styles.right, side, props.rightContainerStyle]}>{renderRight}</View>
    </SafeAreaView>
  );
}

function LeftControl({ displayBackArrow, leftButtonText, onBackPress, leftTextStyle, ...cross }: Props) {
  if (displayBackArrow) {
    return (
      onBackPress && (
        <BackArrow
          onBackPress={onBackPress}
          displayCross={cross.displayCross}
          displayCrossForAll={cross.displayCrossForAll}
          displayCrossColor={cross.displayCrossColor}
        />
      )
    );
  }
  if (!leftButtonText) return null;
  return (
    <Touchable
      accessibilityRole="button"
      onPress={(event) => isSecondTap(event) || onBackPress?.()}
      style={styles.leftButton}
      {...AutomationUtils.testProps('toButtonLeftText')}
    >
      <Text
        type="regular"
        textType="medium"
        numberOfLines={1}
        maxFontSizeMultiplier={1.3}
        style={[styles.leftText, leftTextStyle]}
        {...AutomationUtils.testProps('tButtonLeftText')}
      >
        {leftButtonText}
      </Text>
    </Touchable>
  );
}

function Logo({ source, name }: { source?: ImageSourcePropType | ''; name?: string }) {
  const brandStyle = useTheme().style.getAllStyle.componentStyle('navToolbarLogo');
  const brandLogo = ConfigHelper.isEnglishLanguage() ? Images.logo : Images.logoAr;
  return (
    <Image
      source={source || brandLogo}
      // The whole logo, whatever its shape: most brands' own style would cut it.
      resizeMode="contain"
      style={[styles.logo, !source && (brandStyle ?? styles.logoWithoutTheme)]}
      accessibilityLabel={name || ConceptUtils.getLocalizedConceptName()}
      {...AutomationUtils.testProps('iLogo')}
      accessible
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: layout.navToolbarHeight,
    paddingHorizontal: layout.navToolbarPadding,
    ...raised(12),
  },
  // The arrow's reach is wider than its column: it lies over a long title's edge. On Android, this would make the column
  // a view of its own, and TalkBack would be told of no more of the arrow than lies in it.
  iosLeft: { zIndex: 1 },
  // The controls take what they need and the title gets the rest, in the bar's middle where there is room.
  side: { minWidth: viewport.isTight ? 32 : viewport.width * 0.18 },
  // As wide as the arrow: a long title needs the rest.
  arrowSide: { minWidth: viewport.width * 0.064 },
  middle: { flex: 1 },
  centeredMiddle: { alignItems: 'center' },
  right: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  title: { marginHorizontal: viewport.width * 0.02 },
  centeredTitle: { textAlign: 'center' },
  logo: { alignSelf: 'center', maxWidth: '100%', maxHeight: 32 },
  logoWithoutTheme: { width: 124, height: 32 },
  leftButton: { minHeight: 44, justifyContent: 'center' },
  leftText: { color: colors.primaryColor },
});
