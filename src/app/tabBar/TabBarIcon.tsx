import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CartSelector } from '#/features/cart/CartSelector';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { GlyphName } from '#/theme/icons/glyphs';
import { theme } from '#/theme/theme';
import type { AppState } from '../store';

export interface TabBarIconProps {
  readonly name: GlyphName;
  readonly color: string;
  /** Whether this tab tells how much lies in the basket. */
  readonly badge: boolean;
  readonly imagePath?: ImageSourcePropType;
}

const size = 24;

export function TabBarIcon({ name, color, badge, imagePath }: TabBarIconProps) {
  const units = useSelector((state: AppState) => (badge ? CartSelector.getUnitCount(state) : 0));
  const id = `lbl${name}Icon`;
  return (
    <View>
      {imagePath && ConfigHelper.isThemeSupport ? (
        <Image source={imagePath} style={styles.image} {...AutomationUtils.testPropsCarousal(id)} />
      ) : (
        <Icon name={name} size={size} color={color} {...AutomationUtils.testProps(id)} />
      )}
      {units > 0 && (
        <View
          style={[
            styles.badge,
            {
              backgroundColor: ConfigHelper.isThemeSupport ? theme.colors.deepRed : theme.colors.primaryColor,
            },
          ]}
          {...AutomationUtils.testProps('txtBadge')}
        >
          <Text type="small" style={styles.count} maxFontSizeMultiplier={1}>
            {units}
          </Text>
        </View>
      )}
    </View>
  );
}

const badgeSize = 20;
const styles = StyleSheet.create({
  image: { width: size, height: size },
  badge: {
    position: 'absolute',
    top: -2,
    end: -8,
    width: badgeSize,
    height: badgeSize,
    borderRadius: badgeSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { color: 'white', fontSize: 10, lineHeight: badgeSize },
});
