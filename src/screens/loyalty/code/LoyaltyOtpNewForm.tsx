import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { LinkLine } from '#/components/account/LinkLine';
import { FormButton } from '#/components/forms/FormButton';
import type { FormTextInputRef } from '#/components/forms/FormTextInput';
import { useSpoken } from '#/components/hooks/useSpoken';
import { CodeBoxes } from '#/components/oneTimeCode/CodeBoxes';
import { type Code, emptyCode } from '#/components/oneTimeCode/typedCode';
import { I18nService } from '#/i18n/I18nService';
import { leftToRight } from '#/i18n/leftToRight';
import { useTranslation } from '#/i18n/useTranslation';
import type { Loyalty } from '#/models/Loyalty';
import { theme } from '#/theme/theme';
import { Copy } from '../Copy';
import type { LoyaltyFlow } from '../flow/useLoyaltyFlow';
import { loyaltyLook } from '../loyaltyLook';
import { codeCalls } from './codeCalls';

const noCode = emptyCode(4);

export function LoyaltyOtpNewForm({ loyalty, flow }: { loyalty: Loyalty; flow: LoyaltyFlow }) {
  const { t } = useTranslation('myAccount');
  const boxes = useRef<FormTextInputRef>(null);
  const [{ code, isShowError }, setEntry] = useState({ code: noCode, isShowError: false });
  const isBySms = loyalty.loyaltyVerificationMode === 'SMS';

  useSpoken(isShowError && t('common:enterValidOtp4Message'));

  const type = (typed: Code) => setEntry({ code: typed, isShowError: false });
  const empty = () => type(noCode);
  function startOver(): void {
    empty();
    boxes.current?.focus();
  }
  function handleSubmit() {
    if (code.includes('')) return setEntry({ code, isShowError: true });
    Keyboard.dismiss();
    codeCalls.verify(flow, loyalty.loyaltyVerificationMode, code.join(''), { empty, startOver });
  }
  function resend(): void {
    codeCalls.resend(flow);
    startOver();
  }

  const below = <Copy testId="txtNumberUseSubTitlePart2">{t('below')}</Copy>;
  return (
    <>
      <View style={loyaltyLook.box}>
        <Copy look="title" isCentered testId="txtNumberUseTitle">
          {t(isBySms ? 'otpConfirmMobileNumber' : 'otpConfirmEmail')}
        </Copy>
        <View>
          <Copy isCentered testId="txtNumberUseSubTitlePart1">
            {t('otpEnterCode')}
          </Copy>
          <View style={styles.destination}>
            {I18nService.isRTL && below}
            <Copy look="strong" testId="txtNumberUseBoldDetail">
              {leftToRight(isBySms ? loyalty.mobileNumber : loyalty.emailId)}
            </Copy>
            {!I18nService.isRTL && below}
          </View>
        </View>
        <View style={loyaltyLook.centered}>
          <CodeBoxes ref={boxes} code={code} onChange={type} onSubmit={handleSubmit} hasError={isShowError} />
        </View>
        {isShowError && (
          <Copy look="note" isCentered accessibilityRole="alert" style={styles.error}>
            {t('common:enterValidOtp4Message')}
          </Copy>
        )}
        <FormButton title={t('common:continue')} isSubmitting={flow.isBusy} onPress={handleSubmit} />
      </View>
      <LinkLine
        text={t('didntGetCode')}
        testId="txtContact"
        title={t('resend')}
        onPress={resend}
        testIdButton="btnResend"
        testIdTitle="txtresend"
      />
    </>
  );
}

const styles = StyleSheet.create({
  destination: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 4 },
  error: { color: theme.form.formErrorColor },
});
