import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { FormUtils } from '#/components/forms/FormUtils';
import { useForm } from '#/components/forms/useForm';
import { failureText } from '#/components/hooks/failureText';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { LoyaltyService } from '#/features/loyalty/LoyaltyService';
import { programmeText } from '#/features/loyalty/programmeText';
import { LoyaltyMemberLinkingStatus } from '#/models/LoyaltyMemberLinkingStatus';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { LoyaltyReason } from '../flow/LoyaltyReason';
import { linkingStates } from '../linkingStates';
import { loyaltyFormRules } from '../loyaltyFormRules';
import { whenInFront } from '../whenInFront';
import { refreshRecord } from './refreshRecord';

const explainedByLanding: readonly string[] = [
  LoyaltyMemberLinkingStatus.LockedVerification,
  LoyaltyReason.tooManyCodes,
];

/** The answer to the right code may have been lost, and a second press is then refused. */
const hasJoined = () => LoyaltyService.getLoyaltyForUser().then(linkingStates.hasJoined, () => false);

/** Asks for a code once, and again only after a failure; the right code leads to the confirmation. */
export function useOlderCode() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const [error, setError] = useState('');

  async function failed(failure: unknown, show: (message: string) => void): Promise<void> {
    const message = failureText(failure);
    if (!explainedByLanding.includes(message)) return show(programmeText.of(message));
    await refreshRecord(dispatch);
    navigation.goBack();
  }

  const { run: request, isBusy } = useSingleRun(async () => {
    setError('');
    await LoyaltyService.requestOtp('SMS').catch((failure) => failed(failure, setError));
  });
  useEffect(() => void request(), [request]);

  const form = useForm({
    initialValues: { otpValue: '' },
    validate: FormUtils.validate(loyaltyFormRules.olderCode),
    async onSubmit({ otpValue }, helpers) {
      Keyboard.dismiss();
      try {
        await LoyaltyService.verifyOtp('SMS', otpValue);
      } catch (failure) {
        if (!(await hasJoined()))
          return failed(failure, (message) => {
            FormUtils.handleFormError(failure, helpers);
            helpers.setFieldError('otpValue', message);
          });
      }
      await refreshRecord(dispatch);
      await whenInFront(navigation);
      FormUtils.handleFormSuccess(helpers);
      navigation.push(RouteNames.loyaltyConfirmation, { created: false });
    },
  });

  return { form, error, request, isLoading: isBusy || form.isSubmitting };
}
