import { useEffect, useRef, useSyncExternalStore } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { formScrollers } from '#/components/forms/formScrollers';
import { PaymentUtils } from '#/features/payment/PaymentUtils';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { fieldName } from '#/platform/views/fieldName';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { StringUtils } from '#/utils/StringUtils';
import { CvvHelp } from '../card/CvvHelp';
import type { SecurityCode } from './SecurityCode';

interface Props {
  cardType: string;
  cvv: SecurityCode;
  disabled: boolean;
  /** Under a spinner no field takes the focus. */
  isCovered: boolean;
}

/** Above the field: its card. The message about the code covers the page's top meanwhile. */
const roomAbove = 90;

/** The security code of a saved card. */
export function CvvField({ cardType, cvv, disabled, isCovered }: Props) {
  const typed = useSyncExternalStore(cvv.subscribe, cvv.current);
  const row = useRef<View>(null);
  const input = useRef<TextInput>(null);
  useEffect(() => {
    if (isCovered || !cvv.wasMissed()) return;
    formScrollers.bringIntoSight(row.current, roomAbove);
    input.current?.focus();
  }, [isCovered, cvv]);
  const isIOS = PlatformUtils.isIOS();
  const name = I18nService.t('common:cvv');
  return (
    <View ref={row} style={styles.row}>
      {isIOS && <Text maxFontSizeMultiplier={theme.viewport.barLetterScale}>{name}</Text>}
      <TextInput
        ref={input}
        autoFocus={!disabled}
        secureTextEntry
        autoComplete="off"
        editable={!disabled}
        value={typed}
        placeholder={I18nService.t('checkOut:cvv')}
        placeholderTextColor={theme.form.placeholderColor}
        {...fieldName(name)}
        keyboardType={isIOS ? 'phone-pad' : 'default'}
        onChangeText={(next) => cvv.enter(StringUtils.digitsOf(next))}
        style={[theme.form.input, theme.font.fontStyle.regular, styles.input]}
        {...AutomationUtils.testProps('inpSavedCardCvv')}
      />
      {isIOS && <CvvHelp source={PaymentUtils.cvvToolTipImageCardType(cardType)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  input: { width: 150, minWidth: 0, flexShrink: 1, backgroundColor: theme.colors.white },
});
