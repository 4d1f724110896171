import { useEffect, useState } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { fullNameRule } from '#/components/account/fullNameRule';
import { FormUtils } from '#/components/forms/FormUtils';
import { useForm } from '#/components/forms/useForm';
import { failureText } from '#/components/hooks/failureText';
import { CustomerService } from '#/features/customer/CustomerService';
import type { Feedback } from '#/features/customer/models/Feedback';
import { sameShopper } from '#/features/sameShopper';
import type { Locale } from '#/i18n/Locale';
import type { Profile } from '#/models/Profile';
import {
  emptyFeedback,
  type FeedbackValues,
  feedbackBody,
  feedbackFields,
  feedbackSchema,
} from './feedbackRules';

export interface FeedbackHost {
  choices: Feedback;
  locale: Locale;
  profile?: Profile;
  onLoading(isSending: boolean): void;
  onSubmitSuccess(): void;
}

const bannerTime = 2000;

export function useFeedbackForm({ choices, locale, profile, onLoading, onSubmitSuccess }: FeedbackHost) {
  const [showSuccessMessage, setSent] = useState(false);
  useEffect(() => {
    if (!showSuccessMessage) return;
    const timer = setTimeout(() => setSent(false), bannerTime);
    return () => clearTimeout(timer);
  }, [showSuccessMessage]);

  const fullName = profile?.name ?? '';
  const form = useForm<FeedbackValues>({
    initialValues: { ...emptyFeedback, fullName, email: profile?.uid ?? '' },
    validate: FormUtils.validate((values: FeedbackValues) =>
      feedbackSchema(values, choices.feedbackType, locale),
    ),
    async onSubmit(values, helpers) {
      const isHere = sameShopper();
      onLoading(true);
      try {
        await CustomerService.addFeedback({ data: feedbackBody(values) });
        FormUtils.handleFormSuccess(helpers);
        setSent(true);
        onSubmitSuccess();
      } catch (failure) {
        FormUtils.handleFormError(failure, helpers);
        const named = Object.entries(FormUtils.formatHybrisErrorsToFormErrors(failure));
        const isShown = named.some(([field, message]) => message && Object.hasOwn(values, field));
        if (!isShown && isHere()) AlertHelper.error({ message: failureText(failure) });
      } finally {
        onLoading(false);
      }
    },
  });

  return {
    form,
    showSuccessMessage,
    // A name that the form refuses, or did not begin with, must not be locked in it.
    isNameFixed: fullNameRule().isValidSync(form.initialValues.fullName),
    ...feedbackFields(form.values, choices.feedbackType, locale.isRegionGCC),
  };
}
