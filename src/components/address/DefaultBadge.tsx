import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Label } from '../atoms/Label';

interface Props {
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/** Marks the address or card that checkout takes first. */
export const DefaultBadge = ({ text = I18nService.t('checkOut:default'), style }: Props) => (
  <View style={[styles.badge, style]}>
    <Label type="small" textType="bold" isMuted {...AutomationUtils.testProps('lblDefault')}>
      {text}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 2,
    backgroundColor: theme.colors.lightGray,
  },
});
