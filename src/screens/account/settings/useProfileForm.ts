/*
 * Runs the form for editing a profile, from its starting values to the saved result. The profile
 * and locale decide the initial values, whether the mobile number is locked and whether it must
 * pass the schema. A submit sends the values to the user service, with `onLoading` called around
 * the request. Its answer reaches the screen or the form only if the same shopper is still there.
 */
import { AlertHelper } from '#/alerts/AlertHelper';
import { MoengageManager } from '#/analytics/MoengageManager';
import { FormUtils } from '#/components/forms/FormUtils';
import { useForm } from '#/components/forms/useForm';
import { failureText } from '#/components/hooks/failureText';
import { ConfigHelper } from '#/config/ConfigHelper';
import { sameShopper } from '#/features/sameShopper';
import { UserService } from '#/features/user/UserService';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import type { Profile } from '#/models/Profile';
import {
  getFormSchema,
  initialProfileValues,
  isMobileNumberLocked,
  type ProfileValues,
  splitMobileNumber,
} from './profileRules';

export interface EditProfileFormProps {
  profile: Profile;
  locale: Locale;
  onLoading(isLoading: boolean): void;
  /** The number, without its dialling code, comes only when it is a new one. */
  onSubmitSuccess(saved: Profile, mobileNumber?: string): void;
}

export function useProfileForm({ profile, locale, onLoading, onSubmitSuccess }: EditProfileFormProps) {
  const isGCC = locale.isRegionGCC;
  const isLoyaltyUpdateEnabled = ConfigHelper.shouldEnableProfileLoyaltyChanges();
  const isNumberLocked = isMobileNumberLocked(profile, locale, isLoyaltyUpdateEnabled);
  // Compares with the number part of the saved profile, split from its dialling code, so typing
  // the saved number again counts as no change.
  const isNew = (number: string) => number !== splitMobileNumber(profile, locale).mobileNo;
  // A number that cannot be changed must not hold up the rest of the form.
  const isChecked = (number: string) =>
    !isNumberLocked && (profile.isMobileNumberVerificationRequired || (number !== '' && isNew(number)));

  const form = useForm<ProfileValues>({
    initialValues: initialProfileValues(profile, locale),
    validate: FormUtils.validate((values) => getFormSchema(values, locale, isChecked(values.mobileNo))),
    async onSubmit({ email: _, ...values }, helpers) {
      // A day without a month stops here, before `onLoading` and the request. A month without a
      // day is not caught by this test.
      if (isGCC && values.dateOfBirthDay && !values.dateOfBirthMonth) {
        helpers.setErrors({ dateOfBirthMonth: I18nService.t('myAccount:selectMonthOfBirth') });
        return;
      }
      // Stays empty outside the GCC and for an unchanged number, and then `onSubmitSuccess` gets
      // undefined in its place.
      const mobileNo = isGCC && isNew(values.mobileNo) ? values.mobileNo : '';
      // Must be taken before the request, since the answer is compared with the shopper of this
      // moment.
      const isHere = sameShopper();
      onLoading(true);
      await UserService.updateUserProfile({ ...values, mobileNo, isGCC, isLoyaltyUpdateEnabled })
        .finally(() => onLoading(false))
        .then(
          (saved) => {
            // Whoever is signed in by now has another name and number.
            if (!isHere()) return;
            MoengageManager.instance.updateStandardGenderAtt(values.gender);
            onSubmitSuccess(saved, mobileNo || undefined);
          },
          (error) => {
            if (!isHere()) return;
            FormUtils.handleFormError(error, helpers);
            AlertHelper.inform(ConfigHelper.getApiErrorMessagesByError(failureText(error)));
          },
        );
    },
  });
  return { form, isNumberLocked, isLoyaltyUpdateEnabled };
}
