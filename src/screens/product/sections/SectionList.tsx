import { startTransition, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { theme } from '#/theme/theme';
import type { SectionProps } from '../useProductPage';
import { isInset, lastStep, sectionsOf, stepOf } from './sectionsOf';
import { sectionViews } from './sectionViews';

/** The page as it scrolls. */
export function SectionList({ page }: SectionProps) {
  const { product, isSimplified, hidesOffer, experiments, scroll } = page;
  const [step, setStep] = useState(0);
  useEffect(() => {
    // Taps and the first picture go before the next step.
    if (step < lastStep) startTransition(() => setStep(step + 1));
  }, [step]);
  const names = sectionsOf({
    isSimplified,
    hidesOffer,
    isPurchasable: product.purchasable,
    isModularEnabled: experiments.isModularEnabled,
  }).filter((name) => stepOf(name) <= step);

  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      ref={scroll.page}
      onScroll={scroll.onScroll}
      scrollEventThrottle={50}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {names.map((name) => {
        const Section = sectionViews[name];
        return (
          <View
            key={name}
            ref={name === 'reviews' ? scroll.reviews : undefined}
            // Android measures no view that it has optimised away.
            collapsable={name !== 'reviews'}
            style={isInset(name) && styles.inset}
          >
            <Section page={page} />
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ inset: { paddingHorizontal: theme.layout.screenPadding } });
