import { memo, type ReactElement, useCallback, useMemo } from 'react';
import { SectionList } from 'react-native';
import type { Cart } from '#/features/cart/models/Cart';
import type { Waiting } from '#/features/cart/WaitingLines';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { BasketGroupHeader } from './BasketGroupHeader';
import { BasketListItem } from './BasketListItem';
import { type Card, type Section, sectionsOf } from './sectionsOf';
import type { LineActions } from './useEntries';

interface Props {
  basket: Cart;
  waiting: Waiting;
  actions: LineActions;
  above: ReactElement;
  below: ReactElement;
}

const renderHeader = ({ section }: { section: Pick<Section, 'logo' | 'title' | 'key'> }) => (
  <BasketGroupHeader source={section.logo} title={section.title} code={section.key} />
);

/** The basket's one scroller: its lines by brand. Those out of sight are drawn later, a few at a time. */
export const BasketList = memo(function BasketList({ basket, waiting, actions, above, below }: Props) {
  const byBrand = useMemo(() => basket.entriesByConcept, [basket]);
  const sections = useMemo(() => sectionsOf(byBrand, waiting), [byBrand, waiting]);
  const renderItem = useCallback(
    ({ item }: { item: Card }) => <BasketListItem card={item} actions={actions} />,
    [actions],
  );
  return (
    <SectionList<Card, Omit<Section, 'data'>>
      sections={sections}
      renderItem={renderItem}
      renderSectionHeader={renderHeader}
      ListHeaderComponent={above}
      ListFooterComponent={below}
      initialNumToRender={6}
      maxToRenderPerBatch={4}
      stickySectionHeadersEnabled={false}
      // Android would take the promo code's field away from under the keyboard.
      removeClippedSubviews={false}
      automaticallyAdjustKeyboardInsets
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      {...AutomationUtils.testProps('slBasketItems')}
      accessible={false}
    />
  );
});
