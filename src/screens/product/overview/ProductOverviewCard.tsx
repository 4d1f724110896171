import isEqual from 'fast-deep-equal/react';
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { HtmlText } from '#/components/molecules/HtmlText';
import { htmlStyles } from '#/components/organisms/htmlStyles';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { ViewConstants } from '#/theme/ViewConstants';
import { FoldingHeading } from '../parts/FoldingHeading';
import { SectionHeading } from '../parts/SectionHeading';
import type { OverviewForm } from './overviewFormOf';

const { testProps } = AutomationUtils;

interface Details {
  /** HTML, as the dimensions are. */
  summary: string;
  keyBenefits: readonly string[];
  productDetails: string;
}

interface Props extends Details {
  form: OverviewForm;
  onOverviewIconPressed: () => void;
}

/** What the product is, what speaks for it, and how large it is. */
export const ProductOverviewCard = memo(function ProductOverviewCard({
  form,
  onOverviewIconPressed,
  ...details
}: Props) {
  const [showCard, setShowCard] = useState(false);
  const toggle = () => {
    setShowCard(!showCard);
    onOverviewIconPressed();
  };
  const title = I18nService.t('discovery:productOverview');
  return (
    <View style={styles.card}>
      {form === 'folding' ? (
        <Pressable accessibilityRole="button" aria-expanded={showCard} onPress={toggle}>
          <FoldingHeading isOpen={showCard} testId="txtOverviewHeading">
            {title}
          </FoldingHeading>
          {showCard && <OverviewDetails {...details} />}
        </Pressable>
      ) : (
        <>
          <SectionHeading testId="txtOverviewHeading">{title}</SectionHeading>
          <OverviewDetails {...details} />
        </>
      )}
      {form !== 'open' && <Divider containerStyles={styles.rule} />}
    </View>
  );
}, isEqual);

const OverviewDetails = ({ summary, keyBenefits, productDetails }: Details) => (
  <>
    <View {...testProps('htmlProductSummary')}>
      <HtmlText html={`<p>${summary}</p>`} textStyle={styles.html} />
    </View>
    <View style={[styles.benefits, summary !== '' && styles.belowSummary]}>
      {keyBenefits.map((benefit, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a text may come twice
        <View key={benefit + index} style={[styles.benefit, index % 2 ? styles.second : styles.first]}>
          <Text type="small" aria-hidden style={styles.grey}>
            •
          </Text>
          <Text type="small" style={[styles.grey, styles.benefitText]} {...testProps('txtOverviewList')}>
            {benefit}
          </Text>
        </View>
      ))}
    </View>
    {productDetails !== '' && (
      <>
        <SectionHeading testId="txtDimensionsHeading">
          {I18nService.t('discovery:productDimensions')}
        </SectionHeading>
        <View style={styles.dimensions} {...testProps('txtProductDimensions')}>
          <View {...testProps('htmlProductDimensions')}>
            <HtmlText html={`<p>${productDetails}</p>`} textStyle={styles.html} />
          </View>
        </View>
      </>
    )}
  </>
);

const { htmlFont, textColor } = htmlStyles.htmlStyle;

const styles = StyleSheet.create({
  card: { paddingHorizontal: theme.layout.screenPadding },

  rule: { marginTop: 8 },
  html: { ...htmlFont, color: textColor },
  benefits: { flexDirection: 'row', flexWrap: 'wrap' },
  belowSummary: { marginVertical: 10 },
  // A benefit that is too long for its column takes another line rather than being cut.
  benefit: { flexDirection: 'row', width: '50%', minHeight: ViewConstants.masonryListItemHeight },
  first: { paddingEnd: 14 },
  second: { paddingStart: 14 },
  grey: { color: theme.colors.gray },
  benefitText: { flex: 1, marginStart: 10 },
  dimensions: { marginBottom: 10 },
});
