import { StyleSheet, View } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { DateUtil } from '#/i18n/DateUtil';
import { useTranslation } from '#/i18n/useTranslation';
import { FormDropdown } from '../forms/FormDropdown';
import { FormField } from '../forms/FormField';
import type { FormHandle } from '../forms/FormHandle';
import { FormUtils } from '../forms/FormUtils';
import type { Birthday } from './Birthday';

interface Props {
  label: string;
  formProps: FormHandle & { readonly values: Birthday };
}

/** Day and month side by side. A month that lacks the chosen day is not taken. */
export function BirthdayField({ label, formProps }: Props) {
  const { t } = useTranslation();
  const checkMonth = (month: unknown) => {
    if (!month || FormUtils.validateDateForMonth(String(month), formProps)) return true;
    formProps.setFieldValue('dateOfBirthMonth', '');
    AlertHelper.error({ title: t('myAccount:submitErrorTitle'), message: t('validDate') });
    return false;
  };
  return (
    <FormField label={label} isOptional helpText={t('signUpBirthdayLabel')}>
      <View style={styles.row}>
        <View style={styles.half}>
          <FormDropdown
            name="dateOfBirthDay"
            formProps={formProps}
            placeholder={t('day')}
            options={DateUtil.getDatesInMonthOptions(formProps.values.dateOfBirthMonth)}
          />
        </View>
        <View style={styles.half}>
          <FormDropdown
            name="dateOfBirthMonth"
            formProps={formProps}
            placeholder={t('month')}
            options={DateUtil.getMonthOptions()}
            onChange={checkMonth}
          />
        </View>
      </View>
    </FormField>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginTop: 8 },
  half: { flex: 1 },
});
