/*
 * Lists the promotions that a basket has not yet earned, and folds the list when there are more
 * than two. The offers come from the cart; either the first two or all of them go to `OfferCard`,
 * and the toggle goes along as its child, so it stands below the rows. The only state is whether
 * the list is unfolded, and it is lost when the card unmounts.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import type { Cart } from '#/features/cart/models/Cart';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { OfferCard } from './OfferCard';

const { colors } = theme;
const { testProps } = AutomationUtils;
const shownAtFirst = 2;

/** The offers that the order could still reach. */
export function MissedOffersCard({ basketData: { potentialOrderPromotions: offers } }: { basketData: Cart }) {
  const { t } = useTranslation('checkOut');
  const [isShowMoreOffer, setShowMoreOffer] = useState(false);
  if (offers.length === 0) return null;
  // With five offers this is 3: two rows are drawn and the toggle speaks of three more. With two
  // offers it is 0 and with one it is -1, so neither case gets a toggle.
  const moreOfferCount = offers.length - shownAtFirst;
  return (
    <OfferCard
      title={t('missedOffer')}
      color={colors.dustyOrange}
      offers={isShowMoreOffer ? offers : offers.slice(0, shownAtFirst)}
      hasBullets
      testIds={['txtMissedOffer', 'txtOfferMsg']}
    >
      {moreOfferCount > 0 && (
        <Touchable
          role="button"
          aria-expanded={isShowMoreOffer}
          style={styles.toggle}
          onPress={() => setShowMoreOffer(!isShowMoreOffer)}
        >
          <Text textType="bold" style={styles.aqua} {...testProps('txtShowOffer')}>
            {isShowMoreOffer ? t('showLess') : t('showMoreOffer', { moreOfferCount })}
          </Text>
          <Icon
            name={isShowMoreOffer ? 'chevron-up' : 'chevron-down'}
            size={14}
            color={colors.aqua}
            {...testProps(isShowMoreOffer ? 'icoUp' : 'icoDown')}
          />
        </Touchable>
      )}
    </OfferCard>
  );
}

/**
 * The negative margin takes back some of the space that the toggle's minimum height of 44 adds
 * between the rows and the frame.
 */
const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, marginVertical: -8 },
  aqua: { color: colors.aqua },
});
