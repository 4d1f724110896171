import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leftToRight } from '#/i18n/leftToRight';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { LinkLine } from '../account/LinkLine';
import { buttonCase } from '../atoms/buttonCase';
import { Label } from '../atoms/Label';
import { Text } from '../atoms/Text';
import { FormButton } from '../forms/FormButton';
import type { FormTextInputRef } from '../forms/FormTextInput';
import { useSingleRun } from '../hooks/useSingleRun';
import { CodeBoxes } from '../oneTimeCode/CodeBoxes';
import { emptyCode } from '../oneTimeCode/typedCode';
import { useCountdown } from '../oneTimeCode/useCountdown';
import type { OnOrderPage } from './ConfirmMobileNumberProps';
import { mobileLook } from './mobileLook';
import type { Sent } from './useMobileConfirmation';

interface Props extends OnOrderPage {
  isdCode: string;
  mobileNumber: string;
  onVerify(code: string): Promise<Sent>;
  onResend(): Promise<Sent>;
  onChangeMobileNumber(): void;
}

const codeLength = 5;
const { testProps } = AutomationUtils;

/** Takes the code that was sent to a number, and has it sent again. */
export function MobileNumberOtpForm(props: Props) {
  const { t } = useTranslation('myAccount');
  const boxes = useRef<FormTextInputRef>(null);
  const [code, setCode] = useState(emptyCode(codeLength));
  const [isShowError, setShowError] = useState(false);

  const submit = useSingleRun(async () => {
    if (code.includes('')) return setShowError(true);
    boxes.current?.focus();
    const { answer } = await props.onVerify(code.join(''));
    if (answer) setCode(emptyCode(codeLength));
  });

  return (
    <View style={mobileLook.column}>
      <Header {...props} />
      <CodeBoxes
        ref={boxes}
        code={code}
        hasError={isShowError}
        onChange={(typed) => {
          setCode(typed);
          setShowError(false);
        }}
        onSubmit={submit.run}
      />
      {isShowError && (
        <Label type="regular" style={styles.error} accessibilityLiveRegion="polite">
          {t('common:enterValidOtp5Message')}
        </Label>
      )}
      <FormButton
        title={buttonCase(t('common:verify'))}
        viewClassName="checkout:ctaButton"
        isSubmitting={submit.isBusy}
        onPress={submit.run}
      />
      <Footer {...props} />
    </View>
  );
}

function Header({ isViewPartOfDetail, isdCode, mobileNumber, onChangeMobileNumber }: Props) {
  const { t } = useTranslation('myAccount');
  if (isViewPartOfDetail)
    return (
      <View style={mobileLook.heading}>
        <Text textType="bold" {...testProps('txtEnterVerificationBold')}>
          {t('otpTopInfoLabel')}
        </Text>
        <Text isMuted {...testProps('txtEnterVerification')}>
          {t('enterVerificationCodeWithParam', {
            number: `${isdCode} ${mobileNumber.replace(/\d(?=.{2})/g, 'X')}`,
          })}
        </Text>
      </View>
    );
  return (
    <View>
      <Text type="regular" style={mobileLook.centered} {...testProps('txtEnterVerification')}>
        {t('enterVerificationCode')}
      </Text>
      <LinkLine
        text={leftToRight(isdCode + mobileNumber)}
        testId="txtMobileNumber"
        title={t('changeQuestion')}
        onPress={onChangeMobileNumber}
        testIdButton="btnChange"
        testIdTitle="txtChange"
      />
    </View>
  );
}

function Footer({ isViewPartOfDetail, onResend, ...order }: Props) {
  const { t } = useTranslation('myAccount');
  const { secondsLeft, start } = useCountdown();
  const resend = async () => {
    const { answer } = await onResend();
    if (answer) start(answer.resendExpiryCounterInSeconds ?? 0);
  };
  return (
    <View style={mobileLook.heading}>
      {secondsLeft === undefined ? (
        <LinkLine
          text={t(isViewPartOfDetail ? 'didntGetItOtpDetail' : 'didntGetIt')}
          testId="txtDidntGetIt"
          isCentered={!isViewPartOfDetail}
          title={t(isViewPartOfDetail ? 'resendOtp' : 'resend')}
          onPress={resend}
          testIdButton="btnResend"
          testIdTitle="txtResend"
        />
      ) : (
        <Text isMuted style={[styles.wait, !isViewPartOfDetail && mobileLook.centered]}>
          {t('otpResend', {
            time: `${Math.floor(secondsLeft / 60)}:${String(secondsLeft % 60).padStart(2, '0')}`,
          })}
        </Text>
      )}
      {isViewPartOfDetail && (
        <Text isMuted {...testProps('txtDeliveryInfo')}>
          {order.otpDeliveryConfirmationInfo || t('otpDeliveryInfo')}
        </Text>
      )}
      {order.isDisplayDeliveryEstimateMsg && <Text isMuted>{order.deliveryEstimateInfo}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  error: { color: theme.form.formErrorColor },
  // As high as the link whose place it takes.
  wait: { paddingVertical: 9 },
});
