/*
 * Shows the set as a list of cards with a fold, a running total and one button that buys all
 * chosen pieces. `useSet` owns the pieces and the rules; this component keeps only whether the
 * list is unfolded and how often a size has been asked for. The count and the totals come from
 * `selection` on each render, so they follow a change on any card. When a chosen piece lacks its
 * size, the buy button first brings that card into view, and `addAll` then asks for the size.
 */
import { LinearGradient } from 'expo-linear-gradient';
import isEqual from 'fast-deep-equal/react';
import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { formScrollers } from '#/components/forms/formScrollers';
import { PriceTagWithBasePrice } from '#/components/product/PriceTagWithBasePrice';
import { CTLConstants } from '#/events/CTLConstants';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { BuyButton } from '../parts/BuyButton';
import { SectionHeading } from '../parts/SectionHeading';
import { ModularLookItem } from './ModularLookItem';
import type { Piece } from './SetRules';
import { SetRules } from './SetRules';
import type { SetInputs } from './useSet';
import { useSet } from './useSet';

const { colors, layout } = theme;
const { t } = I18nService;
/** Folded, the next one only peeps out. */
const wholeRows = 3;
/** For the message, which covers the page's top. */
const roomAbove = 60;

interface Props extends SetInputs {
  title: string;
  onModularProductPress: (code: string, name: string) => void;
  onShowMorePress: () => void;
}

/**
 * The comparison is deep because the caller builds `members` anew on each render. Functions are
 * still compared by identity, so a callback that changes on each render would defeat the memo.
 */
export const ModularLookList = memo(function ModularLookList({
  title,
  onModularProductPress,
  onShowMorePress,
  ...inputs
}: Props) {
  const { pieces, selection, controlsOf, addAll } = useSet(inputs);
  const [isUnfolded, setUnfolded] = useState(false);
  // A count and not a flag: a second press for the same piece must run the effect again.
  const [timesAsked, setTimesAsked] = useState(0);
  const sizeless = useRef<View>(null);
  // The scroll waits for an effect because the card may be mounted only by the render that unfolds
  // the list; during the press `sizeless` could still be empty. The zero check keeps the page from
  // scrolling on mount.
  useEffect(() => {
    if (timesAsked > 0) formScrollers.bringIntoSight(sizeless.current, roomAbove);
  }, [timesAsked]);
  // There are no pieces until the search has answered.
  if (!pieces) return null;

  const { productsCount, totalPrice, totalWasPrice } = selection;
  // `productsCount` adds up quantities, so two of one product already read as items.
  const itemString = productsCount > 1 ? CTLConstants.items : CTLConstants.item;
  // With five pieces, the fourth is the one that peeps. With three or fewer this is undefined, and
  // the whole list is drawn without a fold.
  const peeping = isUnfolded ? undefined : pieces[wholeRows];
  // The same rule that sets `selection.lacksSize`, so the card that is scrolled to and the message
  // go together. Pieces that are not chosen don't count.
  const firstSizeless = pieces.find(SetRules.awaitsSize);
  // Used for whole rows and for the peeping one, so the ref lands on the right card in either
  // place. `collapsable={false}` keeps the native view on Android, which would otherwise be
  // flattened away and could not be measured.
  const card = (piece: Piece) =>
    !SetRules.isHidden(piece) && (
      <View key={piece.product.id} ref={piece === firstSizeless ? sizeless : undefined} collapsable={false}>
        <ModularLookItem
          piece={piece}
          controls={controlsOf(piece)}
          onImagePress={() => onModularProductPress(piece.colourCode, piece.product.name)}
        />
      </View>
    );

  return (
    <View style={styles.block}>
      <SectionHeading>{title}</SectionHeading>
      {(peeping ? pieces.slice(0, wholeRows) : pieces).map(card)}
      {peeping && !SetRules.isHidden(peeping) && (
        <View style={styles.peep}>
          {card(peeping)}
          <LinearGradient colors={['rgba(255, 255, 255, 0)', colors.white]} style={styles.fade} />
        </View>
      )}
      {pieces.length > wholeRows && (
        <Button
          type="link"
          size="small"
          title={
            isUnfolded
              ? t('common:showLess')
              : t('common:showMoreModules', { number: pieces.length - wholeRows })
          }
          titleStyle={styles.link}
          icon={isUnfolded ? 'chevron-up' : 'chevron-down'}
          iconColor={colors.blue}
          iconRight
          containerStyle={styles.more}
          onPress={() => {
            setUnfolded(!isUnfolded);
            onShowMorePress();
          }}
        />
      )}
      <View style={styles.total} testID="setTotal">
        {productsCount > 0 ? (
          <>
            <Text type="regular">{t('discovery:totalForItems', { number: productsCount, itemString })}</Text>
            <PriceTagWithBasePrice price={totalPrice} wasPrice={totalWasPrice} />
          </>
        ) : (
          <Text type="small" textType="bold" style={styles.red}>
            {t('common:selectAnyProductText')}
          </Text>
        )}
      </View>
      <BuyButton
        title={
          productsCount > 0
            ? t('checkOut:addAllItemsToBasket', { items: productsCount, itemString })
            : t('common:addItemsToBasket')
        }
        disabled={productsCount === 0}
        onPress={() => {
          // Whoever is asked for a size has to see the piece.
          if (firstSizeless) {
            // Index 3 counts as folded too, since the peeping card is cut off. Both state updates
            // fall into one render, so the effect finds the unfolded card.
            if (pieces.indexOf(firstSizeless) >= wholeRows) setUnfolded(true);
            setTimesAsked(timesAsked + 1);
          }
          // Called even when a size is missing: `useSet` then asks for it instead of passing the
          // lines on.
          addAll();
        }}
      />
      <Divider containerStyles={styles.rule} />
    </View>
  );
}, isEqual);

const styles = StyleSheet.create({
  block: { paddingHorizontal: layout.screenPadding },
  peep: { height: 76, overflow: 'hidden' },
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0, height: 36 },
  more: { justifyContent: 'center', gap: 6 },
  link: { color: colors.blue },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingVertical: 12,
  },
  red: { flexShrink: 1, color: colors.tomato },
  rule: { marginTop: 16 },
});
