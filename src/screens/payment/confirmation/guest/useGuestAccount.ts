import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import type { UserTokenRecord } from '#/api/UserTokenRecord';
import { FormUtils } from '#/components/forms/FormUtils';
import { useForm } from '#/components/forms/useForm';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { Order } from '#/features/order/models/Order';
import { isDuplicateAccount } from '#/features/user/auth/isDuplicateAccount';
import type { Registration } from '#/features/user/auth/Registration';
import { withAuth } from '#/features/user/auth/withAuth';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import { guestRegistration, newGuestAccount, validateGuestAccount } from './guestAccountRules';

export interface GuestAccountHost {
  data: Order;
  locale: Locale;
  /** Called when the account is signed in and its profile is in the store. */
  onAuthSuccess(registration?: Registration): void;
  onLoading(isLoading: boolean): void;
}

export function useGuestAccount({ data: order, locale, onAuthSuccess, onLoading }: GuestAccountHost) {
  const dispatch = useDispatch();
  // When the account was made and only its profile did not come, a second try must not make it again.
  const token = useRef<UserTokenRecord>(undefined);
  return useForm({
    initialValues: newGuestAccount(order, locale),
    validate: validateGuestAccount(locale),
    async onSubmit(values, helpers) {
      Keyboard.dismiss();
      onLoading(true);
      const record = guestRegistration(values, order, locale);
      const auth = withAuth(dispatch, { onAuthSuccess, onAuthFailure: () => onLoading(false) });
      try {
        token.current ??= await HybrisAuthenticationService.registerUser(record, order.emailId);
        await auth.onSubmitSuccess(token.current, record);
      } catch (thrown) {
        const error = thrown as Error;
        FormUtils.handleFormError(error, helpers);
        const message = isDuplicateAccount(error)
          ? I18nService.t('myAccount:signUpAccountExists')
          : error.message;
        AlertHelper.error({ title: ConfigHelper.getApiErrorMessagesByError(message) });
      } finally {
        onLoading(false);
      }
    },
  });
}
