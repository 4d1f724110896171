import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { useTheme } from '#/theme/useTheme';
import { Label } from '../atoms/Label';
import type { TextWeight } from '../atoms/useTextAtom';

interface Props {
  title: string;
  badgeColor?: string;
  textColor?: string;
  /** Its place on the picture. */
  badgeStyle?: StyleProp<ViewStyle>;
  textType?: TextWeight;
}

/** A coloured label over a picture. */
export function Badge({ title, badgeColor, textColor, badgeStyle, textType = 'normal' }: Props) {
  const { componentStyle } = useTheme().style.getAllStyle;
  return (
    <View style={[componentStyle('badgePositionStyle'), badgeStyle, { backgroundColor: badgeColor }]}>
      <Label
        textType={textType}
        numberOfLines={1}
        maxFontSizeMultiplier={1.3}
        style={[componentStyle('badgeTitle'), textColor ? { color: textColor } : undefined]}
        {...AutomationUtils.testProps('lblBadge')}
      >
        {title}
      </Label>
    </View>
  );
}
