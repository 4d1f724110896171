import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BrandLink } from '#/components/atoms/BrandLink';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Divider } from '#/components/atoms/Divider';
import { RadioButton } from '#/components/atoms/RadioButton';
import { Text } from '#/components/atoms/Text';
import { BottomSheet } from '#/components/organisms/BottomSheet';
import type { Filter } from '#/features/search/Filter';
import type { FilterOption } from '#/features/search/FilterOption';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { OptionTitle } from './OptionTitle';

interface Props {
  isVisible: boolean;
  filter?: Filter;
  onOptionPress: (option: FilterOption) => void;
  onCloseModal: () => void;
}

/** The sheet with a listing's orders. */
export const RefineSingleSelectionModal = ({ isVisible, filter, onOptionPress, onCloseModal }: Props) => (
  <BottomSheet visible={isVisible} onClose={onCloseModal} style={styles.sheet}>
    <View style={styles.header}>
      <View style={styles.side}>
        <BrandLink
          title={I18nService.t('common:cancel')}
          onPress={onCloseModal}
          testIdButton="btnClose"
          testIdTitle="txtClose"
        />
      </View>
      <Text type="large" textType="medium" role="heading" {...AutomationUtils.testProps('txtSortBy')}>
        {I18nService.t('discovery:sortBy')}
      </Text>
      <View style={styles.side} />
    </View>
    <Divider />
    <ScrollView role="radiogroup" contentContainerStyle={styles.options}>
      {filter?.options.map((option, index) => (
        <Fragment key={option.key}>
          {index > 0 && <Divider />}
          <ChoiceArea
            kind="radio"
            isChosen={option.isActive}
            style={styles.option}
            onPress={() => onOptionPress(option)}
          >
            <RadioButton hideLabel selected={option.isActive} />
            <OptionTitle option={option} />
          </ChoiceArea>
        </Fragment>
      ))}
    </ScrollView>
  </BottomSheet>
);

const styles = StyleSheet.create({
  sheet: { height: 500 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  side: { flex: 1, alignItems: 'flex-start' },
  options: { paddingHorizontal: 16 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
});
