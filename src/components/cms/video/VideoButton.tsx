import { Pressable, StyleSheet } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { rowPress } from '#/platform/look/rowPress';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Text } from '../../atoms/Text';

interface Props {
  buttonTitle?: string;
  onButtonPress?: () => void;
}

/** A text button over the lower part of a video. */
export const VideoButton = ({ buttonTitle = '', onButtonPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={10}
    pressRetentionOffset={rowPress}
    style={styles.button}
    onPress={onButtonPress}
    {...AutomationUtils.testProps('videoButton')}
  >
    <Text textType="bold" style={styles.title}>
      {buttonTitle}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: { position: 'absolute', bottom: 20, alignSelf: 'center' },
  title: {
    color: theme.colors.white,
    fontSize: I18nService.isRTL ? 12 : 18,
    textDecorationLine: 'underline',
    textAlign: 'center',
  },
});
