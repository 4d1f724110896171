import moment from 'moment';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Icon } from '#/components/atoms/Icon';
import { Touchable } from '#/components/atoms/Touchable';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { BottomSheet } from '#/components/organisms/BottomSheet';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { DateWheel } from '#/platform/views/DateWheel';
import { openDateDialog } from '#/platform/views/openDateDialog';
import { theme } from '#/theme/theme';
import { Copy } from '../Copy';
import { loyaltyLook } from '../loyaltyLook';

/** All dates are texts in the format. */
export interface DatePickerProps {
  date: string;
  placeholder: string;
  format: string;
  minDate?: string;
  maxDate?: string;
  disabled?: boolean;
  onDateChange(date: string): void;
  onCloseModal?(): void;
  testID: string;
  style?: StyleProp<ViewStyle>;
}

export function DatePicker({ date, placeholder, format, minDate, maxDate, ...field }: DatePickerProps) {
  const { t } = useTranslation();
  // What the wheel stands on, while the sheet is open.
  const [turned, setTurned] = useState<Date>();
  const isInFront = useIsInFront(!!turned);
  const read = (text?: string) => (text ? moment(text, format).toDate() : undefined);
  const bounds = { minimumDate: read(minDate), maximumDate: read(maxDate) };

  function close(): void {
    setTurned(undefined);
    field.onCloseModal?.();
  }
  function confirm(picked: Date): void {
    field.onDateChange(moment(picked).locale('en').format(format));
    close();
  }
  function open() {
    const value = read(date) ?? bounds.maximumDate ?? new Date();
    if (!openDateDialog) return setTurned(value);
    openDateDialog({
      ...bounds,
      value,
      done: t('done'),
      cancel: t('cancel'),
      onChange: confirm,
      onCancel: close,
    });
  }

  return (
    <>
      <Touchable
        accessibilityRole="button"
        disabled={field.disabled}
        onPress={open}
        style={[theme.form.input as ViewStyle, loyaltyLook.row, field.style]}
        {...AutomationUtils.testProps(field.testID)}
      >
        <Copy numberOfLines={1} look={date ? 'body' : 'note'} style={loyaltyLook.fill}>
          {date || placeholder}
        </Copy>
        <Icon name="chevron-down" size={16} {...AutomationUtils.testProps('icoDatePicker')} />
      </Touchable>
      {turned && (
        <BottomSheet visible={isInFront} onClose={close}>
          <View style={styles.buttons}>
            <AccountButton type="link" title={t('cancel')} onPress={close} testIdButton="btnCancelButton" />
            <AccountButton
              type="link"
              title={t('done')}
              onPress={() => confirm(turned)}
              testIdButton="btnDoneButton"
            />
          </View>
          <DateWheel {...bounds} value={turned} name={placeholder} onChange={setTurned} />
        </BottomSheet>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16, paddingTop: 8 },
});
