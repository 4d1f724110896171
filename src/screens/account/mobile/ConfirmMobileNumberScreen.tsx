import { PhoneNumberUtils } from '#/components/forms/PhoneNumberUtils';
import { ConfirmMobileNumberView } from '#/components/mobileNumber/ConfirmMobileNumberView';
import { ModalNavToolbar } from '#/components/molecules/ModalNavToolbar';
import { HardwareBackHandler } from '#/components/organisms/HardwareBackHandler';
import { FormPage } from '#/components/page/FormPage';
import { useLocale } from '#/i18n/useLocale';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { ConfirmMobileNumberParams } from './ConfirmMobileNumberParams';
import { authFlowOf } from './confirmMobileEvents';
import { useConfirmMobileNumber } from './useConfirmMobileNumber';

export function ConfirmMobileNumberScreen({
  navigation,
  route: { params },
}: ScreenProps<ConfirmMobileNumberParams>) {
  const { t } = useTranslation('screenTitle');
  const locale = useLocale();
  const { viewMode, isLoading, close, ofView } = useConfirmMobileNumber(navigation, params);
  const flow = authFlowOf(params);
  const titles = {
    CONFIRM_MOBILE: flow ?? 'updateRequired',
    VERIFY_MOBILE: 'verifyYourNumber',
    MOBILE_IN_USE: flow ?? 'mobileNumberAlreadyInUse',
  } as const;
  return (
    <FormPage
      isChanging={isLoading}
      header={<ModalNavToolbar title={t(titles[viewMode])} onClosePress={close} />}
    >
      {/* Plain going back would show the sign-in to somebody who is signed in, and lose where they were going. */}
      <HardwareBackHandler navigation={navigation} onBack={close} />
      <ConfirmMobileNumberView
        {...ofView}
        locale={locale}
        mobileNumber={PhoneNumberUtils.removeIsdCodeFrom(params.mobileNumber ?? '', locale.isdCode)}
        viewMode={params.viewMode}
        otpOriginSource={params.otpOriginSource}
        navigation={navigation}
        callback={params.callback}
      />
    </FormPage>
  );
}
