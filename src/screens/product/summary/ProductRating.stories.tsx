import { StyleSheet, View } from 'react-native';
import { headed, type StoryGroup } from '#/components/stories/StoryGroup';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { ProductRating } from './ProductRating';

export const group: StoryGroup = {
  title: 'ProductRating',
  component: ProductRating,
  stories: {
    ProductRating: headed('Product rating', () => (
      <View style={styles.box}>
        <ProductRating
          rating={3}
          reviews={42}
          beTheFirstToReview={false}
          onProductRatingPress={FunctionUtils.noop}
          onBeTheFirstToReviewPress={FunctionUtils.noop}
        />
      </View>
    )),
  },
};

const styles = StyleSheet.create({ box: { alignSelf: 'flex-start', minWidth: '20%' } });
