/*
 * Stacks a highlighted claim above a muted description, both given by the caller as finished
 * texts; nothing is computed or translated here.
 */
import { StyleSheet, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Text } from '../atoms/Text';

const { colors } = theme;
const { testProps } = AutomationUtils;

interface Props {
  offerClaimed: string;
  description: string;
}

/** An offer that a basket has earned. Only the catalogue shows it. */
export const BasketOfferComponent = ({ offerClaimed, description }: Props) => (
  <View style={styles.panel} {...testProps('viwPromotionContainer')} accessible={false}>
    <Text type="small" textType="bold" style={styles.claimed} {...testProps('txtOfferClaimed')}>
      {offerClaimed}
    </Text>
    <Text type="small" isMuted {...testProps('txtDescription')}>
      {description}
    </Text>
  </View>
);

/**
 * The gap separates the two texts, so neither carries a margin, and the claim's colour is the only
 * text style set in this sheet.
 */
const styles = StyleSheet.create({
  panel: { gap: 2, padding: 12, backgroundColor: colors.white },
  claimed: { color: colors.darkSeaFoamGreen },
});
