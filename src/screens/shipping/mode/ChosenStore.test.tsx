import { render, screen } from '@testing-library/react-native';
import { I18nService } from '#/i18n/I18nService';
import { StoreModel } from '#/models/StoreModel';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { ChosenStore } from './ChosenStore';

async function draw(workingHours: string) {
  I18nService.init();
  await render(
    <ChosenStore
      place={ObjectMapper.deserialize(StoreModel, { workingHours })}
      isFromBasket
      mayBecomeDefault={false}
      isDefaultStore={false}
      onSelectStore={FunctionUtils.noop}
      onSetDefaultStorePress={FunctionUtils.noop}
    />,
  );
}

test('opening hours in English keep their order behind an Arabic title', async () => {
  jest.spyOn(I18nService, 'isRTL', 'get').mockReturnValue(true);
  await draw('10:00 AM - 10:00 PM (Fri 2 PM - 10 PM)');
  expect(screen.getByText(/\u206810:00 AM.*10 PM\)\u2069$/)).toBeVisible();
});

test('a store without opening hours does not announce any', async () => {
  await draw('');
  expect(screen.queryByText(/Working Hours/)).toBeNull();
});
