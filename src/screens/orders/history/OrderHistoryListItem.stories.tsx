import { headed, type StoryGroup } from '#/components/stories/StoryGroup';
import { samplePictures } from '#/components/stories/samplePictures';
import { OrderHistoryItem } from '#/features/order/models/OrderHistory';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { OrderHistoryListItem } from './OrderHistoryListItem';

const order = (galleryImageUrls: readonly string[]) =>
  ObjectMapper.deserialize(OrderHistoryItem, {
    code: '70002423543',
    placed: '2019-10-21T12:00:00+0000',
    status: 'completed',
    statusDisplay: 'Completed',
    total: { currencyIso: 'INR', formattedValue: 'INR 500', priceType: 'BUY', value: 500 },
    galleryImageUrls,
  });

const tile = (pictures: readonly string[]) =>
  headed('OrderHistoryListItem', () => (
    <OrderHistoryListItem order={order(pictures)} currency="INR" onPress={FunctionUtils.noop} />
  ));

export const group: StoryGroup = {
  title: 'OrderHistoryListItem',
  component: OrderHistoryListItem,
  stories: {
    'Single Image': tile(samplePictures.slice(2, 3)),
    'Gird Image': tile(samplePictures.slice(0, 3)),
  },
};
