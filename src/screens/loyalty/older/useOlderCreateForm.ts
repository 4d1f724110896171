import { Keyboard } from 'react-native';
import type { Schema } from 'yup';
import { AlertHelper } from '#/alerts/AlertHelper';
import { FormUtils } from '#/components/forms/FormUtils';
import { useForm } from '#/components/forms/useForm';
import { failureText } from '#/components/hooks/failureText';
import { LoyaltyService } from '#/features/loyalty/LoyaltyService';
import { programmeText } from '#/features/loyalty/programmeText';
import { sameShopper } from '#/features/sameShopper';
import { I18nService } from '#/i18n/I18nService';

export interface CreateFormProps {
  onLoading(isSubmitting: boolean): void;
  /** The form stays busy until this has ended. */
  onSubmitSuccess(): Promise<void>;
}

/** A form whose values are the record that the older service makes an account of. */
export const useOlderCreateForm = (
  initialValues: Record<string, string>,
  rules: () => Schema,
  { onLoading, onSubmitSuccess }: CreateFormProps,
) =>
  useForm({
    initialValues,
    validate: FormUtils.validate(rules),
    async onSubmit(values, helpers) {
      Keyboard.dismiss();
      const isHere = sameShopper();
      onLoading(true);
      try {
        await LoyaltyService.createAccount(values);
        await onSubmitSuccess();
        FormUtils.handleFormSuccess(helpers);
      } catch (error) {
        FormUtils.handleFormError(error, helpers);
        if (!isHere()) return;
        const close = { text: I18nService.t('discovery:close') };
        AlertHelper.showAlert(
          I18nService.t('myAccount:submitErrorTitle'),
          programmeText.of(failureText(error)),
          close,
        );
      } finally {
        onLoading(false);
      }
    },
  });
