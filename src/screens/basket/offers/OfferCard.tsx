/*
 * Draws a framed list of offers, with whatever the caller nests inside it below the rows. The
 * caller chooses the title, its colour, the bullets and the test identifiers, so one frame serves
 * both earned offers and those still out of reach. It keeps no state. An empty list would leave a
 * frame with only a title, so both cards that use it return null first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

const { testProps } = AutomationUtils;

interface Props {
  title: string;
  color: string;
  offers: readonly { readonly description: string }[];
  hasBullets: boolean;
  /**
   * The second identifier is repeated on every row, so a test that looks it up finds as many
   * matches as there are offers.
   */
  testIds: readonly [title: string, offer: string];
  children?: ReactNode;
}

/** Offers for the whole order, in a frame under a coloured title. */
export const OfferCard = ({ title, color, offers, hasBullets, testIds, children }: Props) => (
  <View style={styles.card}>
    <Text textType="bold" style={{ color }} {...testProps(testIds[0])}>
      {title}
    </Text>
    {offers.map(({ description }, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two offers may read the same, and none has a state
      <View key={place} style={styles.offer}>
        {hasBullets && (
          <Text aria-hidden {...testProps('txtBullet')}>
            •
          </Text>
        )}
        <Text style={styles.words} {...testProps(testIds[1])}>
          {description}
        </Text>
      </View>
    ))}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 16,
    marginHorizontal: theme.layout.screenPadding,
    padding: 12,
    gap: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.colors.lightGray,
  },
  offer: { flexDirection: 'row', gap: 8 },
  words: { flex: 1 },
});
