import { StyleSheet, View } from 'react-native';
import { FullWidth } from '#/components/stories/FullWidth';
import { headed, type StoryGroup } from '#/components/stories/StoryGroup';
import { samplePicture } from '#/components/stories/samplePictures';
import { BasketListItem } from './BasketListItem';
import type { Line } from './sectionsOf';
import type { LineActions } from './useEntries';

const jacket: Line = {
  id: 'jacket-blue-s-0',
  code: 'jacket-blue-s',
  place: 0,
  pieces: 1,
  favouriteCode: 'jacket-blue',
  name: 'Jacket',
  picture: samplePicture('utility-jacket'),
  color: 'Blue',
  size: 'S',
  quantity: 1,
  price: '1299',
  basePrice: '1299',
  stockLevel: 20,
  totalStock: 20,
  threshold: 10,
  isOutOfStock: false,
  isUpdateable: true,
  isNonReturnable: false,
  waiting: undefined,
};

const nothing = () => undefined;
const actions: LineActions = {
  openProduct: nothing,
  browsePromotion: nothing,
  setQuantity: async () => {},
  remove: nothing,
  saveForLater: nothing,
  undo: nothing,
};

export const group: StoryGroup = {
  title: 'BasketListItem',
  component: BasketListItem,
  stories: {
    BasketListItem: headed('BasketListItem', () => (
      <FullWidth>
        <View style={styles.band}>
          <BasketListItem card={{ lines: [jacket], isGroup: false, offer: undefined }} actions={actions} />
        </View>
      </FullWidth>
    )),
  },
};

const styles = StyleSheet.create({ band: { paddingBottom: 12, backgroundColor: 'whitesmoke' } });
