import { type ActivityIndicatorProps, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Spinner } from '../atoms/Spinner';
import { Text } from '../atoms/Text';

const { colors } = theme;

interface Props {
  visible?: boolean;
  size?: ActivityIndicatorProps['size'];
  text?: string;
}

const takeTouch = () => true;

/** Covers its parent and takes every touch while something is loaded or sent. */
export function SpinnerOverlay({ visible = false, size = 'small', text }: Props) {
  const { t } = useTranslation();
  if (!visible) return null;
  const pleaseWait = t('pleaseWait');
  const isAndroid = PlatformUtils.isAndroid();
  return (
    <View
      style={styles.layer}
      accessibilityViewIsModal
      accessibilityLiveRegion="polite"
      onStartShouldSetResponder={takeTouch}
    >
      <View style={styles.box}>
        <Spinner color={colors.black} size={size} />
        {/* Android's own line already says so. */}
        {!!text && !(isAndroid && text === pleaseWait) && (
          <Text type="regular" style={styles.text}>
            {text}
          </Text>
        )}
        {isAndroid && <Text type="small" style={styles.pleaseWait}>{`${pleaseWait}..`}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', zIndex: 2 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '90%',
    padding: 20,
    borderRadius: PlatformUtils.isIOS() ? 10 : 0,
    backgroundColor: colors.snow,
  },
  text: { flexShrink: 1, marginStart: 12 },
  pleaseWait: { flexShrink: 1, marginHorizontal: 12, color: colors.black },
});
