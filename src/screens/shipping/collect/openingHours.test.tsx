import { act, render, screen } from '@testing-library/react-native';
import { I18nService } from '#/i18n/I18nService';
import { CustomerDefaultPos } from '#/models/CustomerDefaultPos';
import { StoreModel } from '#/models/StoreModel';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { StoreCard } from '../../stores/StoreCard';
import { ClickCollectDefaultStoreList } from './ClickCollectDefaultStoreList';
import { ClickCollectStoreItem } from './ClickCollectStoreItem';

const record = { workingHours: 'السبت - الخميس 10:00-22:00', address: { formattedAddress: 'دبي' } };
const store = ObjectMapper.deserialize(StoreModel, record);
const usual = ObjectMapper.deserialize(CustomerDefaultPos, {
  concept: { code: 'orvella' },
  defaultPOS: record,
});

test.each([
  ['to collect from', <ClickCollectStoreItem key="" store={store} isSelected={false} />],
  ['of a brand', <ClickCollectDefaultStoreList key="" data={[usual]} onSelectPress={FunctionUtils.noop} />],
  ['on the map', <StoreCard key="" store={store} />],
])('in Arabic the store %s opens before it closes', async (_, card) => {
  I18nService.init();
  jest.spyOn(I18nService, 'isRTL', 'get').mockReturnValue(true);
  render(card);
  await act(async () => {});
  expect(screen.getByText(/\u206810:00-22:00\u2069/)).toBeVisible();
});
