import isEqual from 'fast-deep-equal';
import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Label } from '#/components/atoms/Label';
import { Text } from '#/components/atoms/Text';
import { TextLink } from '#/components/checkout/TextLink';
import { WithBoxShadow } from '#/components/molecules/WithBoxShadow';
import type { OfferBlock } from '#/features/cart/getPromotionContent';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { ProductRow } from './ProductRow';
import type { Card } from './sectionsOf';
import { Undoable } from './Undoable';
import type { LineActions } from './useEntries';

interface Props {
  card: Card;
  actions: LineActions;
}

/** One product, or those that an offer binds together, under what the offer says. */
export const BasketListItem = memo(
  function BasketListItem({ card: { lines, isGroup, offer }, actions }: Props) {
    const card = (
      <WithBoxShadow
        innerViewStyle={styles.card}
        outerShadowTestId="viwOuterShadow"
        innerShadowTestId="viwInnerShadow"
      >
        {offer && <Offer offer={offer} onBrowse={actions.browsePromotion} />}
        {lines.map((line, place) => {
          const row = <ProductRow line={line} actions={actions} />;
          return (
            <Fragment key={line.id}>
              {(offer || place > 0) && <Divider />}
              {isGroup ? (
                <Undoable line={line} onUndo={actions.undo}>
                  {row}
                </Undoable>
              ) : (
                row
              )}
            </Fragment>
          );
        })}
      </WithBoxShadow>
    );
    return (
      <View style={styles.place}>
        {isGroup ? (
          card
        ) : (
          <Undoable line={lines[0]} onUndo={actions.undo}>
            {card}
          </Undoable>
        )}
      </View>
    );
  },
  (before, after) => before.actions === after.actions && isEqual(before.card, after.card),
);

const Offer = ({ offer, onBrowse }: { offer: OfferBlock; onBrowse: (link: string) => void }) => (
  <View style={styles.offer}>
    <View style={styles.heading}>
      <Text
        type="smaller"
        textType="bold"
        style={{ color: offer.titleColor }}
        {...AutomationUtils.testProps('imgImage')}
      >
        {offer.title.toUpperCase()}
      </Text>
      {offer.link !== '' && (
        <View style={styles.browse}>
          <TextLink
            title={I18nService.t('checkOut:browsePromotion')}
            onPress={() => onBrowse(offer.link)}
            testIdButton="btnPromotionButton"
            testIdTitle="txtPromotionButton"
          />
        </View>
      )}
    </View>
    <Label type="regular" {...AutomationUtils.testProps('lblOffer')}>
      {offer.description}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  place: { marginTop: 12, marginHorizontal: theme.layout.screenPadding },
  card: { borderRadius: 4, backgroundColor: theme.colors.white },
  offer: { padding: 12, gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  browse: { marginVertical: -6 },
});
