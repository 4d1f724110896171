import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { CMSComponent } from '#/features/home/models/CMSComponent';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Text } from '../../atoms/Text';
import { CmsLinkButton } from './CmsLinkButton';

const { colors, layout } = theme;

interface Props {
  component: CMSComponent;
  containerStyle?: StyleProp<ViewStyle>;
  linkStyle?: StyleProp<TextStyle>;
  onLinkPress?: (url: string) => void;
}

/** Title, subtitle and link in one row above banners. */
export function CmsPlainHeader({ component, containerStyle, linkStyle, onLinkPress }: Props) {
  const { title, subtitle, link } = component;
  if (!title && !subtitle && !link?.linkName) return null;
  return (
    <View style={[styles.row, containerStyle]}>
      <View style={styles.texts}>
        {!!title && (
          <Text
            type="large"
            textType="bold"
            accessibilityRole="header"
            {...AutomationUtils.testProps('txtTrending')}
          >
            {title}
          </Text>
        )}
        {!!subtitle && (
          <Text style={styles.subtitle} {...AutomationUtils.testProps('txtTrendingSub')}>
            {subtitle}
          </Text>
        )}
      </View>
      <CmsLinkButton link={link} titleStyle={linkStyle} onLinkPress={onLinkPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: layout.homeLayoutVerticalMargin,
    paddingHorizontal: layout.screenPadding,
  },
  texts: { flexShrink: 1 },
  subtitle: { color: colors.gray },
});
