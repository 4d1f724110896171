import { View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Dropdown } from '../../atoms/dropdown/Dropdown';
import type { DeliveryCity } from '../useDeliveryCity';
import { PickerField } from './PickerField';

type Props = Pick<DeliveryCity, 'regions' | 'regionCode' | 'choose'>;

/** The city that the product is to be delivered to. */
export const CityPicker = ({ regions, regionCode, choose }: Props) => (
  <PickerField heading={I18nService.t('discovery:deliveryLocation')}>
    <View {...AutomationUtils.testProps('dpnCitySelection')} accessible={false}>
      <Dropdown
        data={regions}
        value={regionCode}
        placeholder={regionCode ? '' : I18nService.t('discovery:selectCity')}
        androidContainerStyle={theme.form.dropdownContainer}
        iosDropdownStyle={theme.form.dropdownContainer}
        onDonePress={(value) => choose(String(value))}
      />
    </View>
  </PickerField>
);
