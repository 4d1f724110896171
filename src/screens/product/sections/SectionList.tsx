import { useDeferredValue } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { theme } from '#/theme/theme';
import type { SectionProps } from '../useProductPage';
import { isFirstSight, isInset, sectionsOf } from './sectionsOf';
import { sectionViews } from './sectionViews';

/** The page as it scrolls. */
export function SectionList({ page }: SectionProps) {
  const { product, isSimplified, hidesOffer, experiments, scroll } = page;
  const isComplete = useDeferredValue(true, false);
  const names = sectionsOf({
    isSimplified,
    hidesOffer,
    isPurchasable: product.purchasable,
    isModularEnabled: experiments.isModularEnabled,
  }).filter((name) => isComplete || isFirstSight(name));

  return (
    <ScrollView ref={scroll.page} showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      {names.map((name) => {
        const Section = sectionViews[name];
        return (
          Section && (
            <View
              key={name}
              ref={name === 'reviews' ? scroll.reviews : undefined}
              // Android measures no view that it has optimised away.
              collapsable={name !== 'reviews'}
              style={isInset(name) && styles.inset}
            >
              <Section page={page} />
            </View>
          )
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ inset: { paddingHorizontal: theme.layout.screenPadding } });
