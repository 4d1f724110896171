import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { isSecondTap } from '#/platform/device/isSecondTap';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { Button } from './Button';
import { useFace } from './FaceContext';
import { Icon } from './Icon';
import { Touchable } from './Touchable';

const { colors, viewport } = theme;

interface Props {
  onBackPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** A cross on Android, a text link on iOS. */
  displayCross?: boolean;
  /** A cross on both. */
  displayCrossForAll?: boolean;
  displayCrossColor?: string;
}

/** What leads out of a screen, at the start of its header. */
export function BackArrow({
  onBackPress,
  style,
  displayCross,
  displayCrossForAll,
  displayCrossColor = colors.white,
}: Props) {
  const { os, direction } = useFace();
  const isMirrored = direction === 'rtl';
  const area = (testId: string, name: string, content: ReactNode) => (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={name}
      // The second half of a double tap lands on the arrow of the screen beneath.
      onPress={(event) => isSecondTap(event) || onBackPress?.()}
      style={[styles.area, style]}
      {...AutomationUtils.testProps(testId)}
    >
      {content}
    </Touchable>
  );

  if (displayCrossForAll || (displayCross && os === 'android')) {
    return area(
      'toCross',
      I18nService.t('common:close'),
      <Icon
        name="clear"
        size={24}
        color={displayCrossColor}
        {...AutomationUtils.testProps(`iCross_${os}`)}
      />,
    );
  }
  if (displayCross) {
    return (
      <Button
        type="link"
        title={I18nService.t('common:close')}
        onPress={onBackPress}
        ignoresSecondTap
        titleStyle={styles.closeTitle}
        containerStyle={styles.close}
        testIdButton="btnClose"
        testIdTitle="txtClose"
      />
    );
  }
  const testProps = AutomationUtils.testProps(`iBackArrow_${os}`);
  return area(
    'toBackArrow',
    I18nService.t('fodel:back'),
    os === 'android' ? (
      <Image
        source={isMirrored ? Images.arrowRight : Images.arrowLeft}
        style={styles.picture}
        {...testProps}
      />
    ) : (
      <Icon name={isMirrored ? 'chevron-right' : 'chevron-left'} size={24} {...testProps} />
    ),
  );
}

/** Makes the narrow column as wide as a finger without moving its neighbours. */
const reach = 10;

const styles = StyleSheet.create({
  area: {
    width: viewport.width * 0.064 + 2 * reach,
    minHeight: 44,
    marginHorizontal: -reach,
    paddingHorizontal: reach,
    alignItems: 'flex-start',
    justifyContent: 'center',
  },
  picture: { width: 24, height: 24 },
  close: { paddingHorizontal: 0 },
  closeTitle: { color: colors.primaryColor, paddingVertical: 0 },
});
