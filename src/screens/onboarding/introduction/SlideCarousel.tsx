import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedCarousel } from '#/components/organisms/carousels/PagedCarousel';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

interface Props<Slide> {
  data: readonly Slide[];
  renderItem: (slide: { item: Slide; index: number }) => ReactNode;
  testId: string;
}

/** Full-width slides over small black dots. */
export const SlideCarousel = <Slide,>({ data, renderItem, testId }: Props<Slide>) => (
  <View {...AutomationUtils.testProps(testId)} accessible={false}>
    <PagedCarousel
      data={data}
      renderItem={renderItem}
      showPagination
      dotSize={7}
      dotStyle={styles.dot}
      inactiveDotScale={1}
      paginationContainerStyle={styles.dots}
    />
  </View>
);

const styles = StyleSheet.create({
  dot: { backgroundColor: theme.colors.black },
  dots: { marginTop: 24, marginBottom: 8 },
});
