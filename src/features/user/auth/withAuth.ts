import type { Dispatch } from 'redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import type { UserTokenRecord } from '#/api/UserTokenRecord';
import { ApiClientError } from '#/http/ApiClientError';
import { I18nService } from '#/i18n/I18nService';
import { ask } from '../../ask';
import type { Callback } from '../../Outcome';
import { UserActions } from '../UserActions';
import { appleSignIn } from './appleSignIn';
import { facebookSignIn } from './facebookSignIn';
import type { Registration } from './Registration';

export interface AuthHost {
  /** The sign-in was opened from the basket. */
  readonly basketLogin?: boolean;
  /** Called when the tokens are saved and the profile is in the store. */
  onAuthSuccess(registration?: Registration): unknown;
  /** Called before the shopper is told. */
  onAuthFailure(error: Error): void;
  readonly onCartCallback?: Callback;
}

/** Gives a screen the sign-ins of Facebook and Apple, and the one ending that they share with its own form. */
export function withAuth(dispatch: Dispatch, host: AuthHost) {
  const { basketLogin = false, onAuthSuccess, onAuthFailure, onCartCallback } = host;

  /** Without a token another sign-in has been begun since, and goes on by itself. */
  async function onSubmitSuccess(token?: UserTokenRecord, registration?: Registration): Promise<void> {
    if (!token) return;
    const outcome = await ask(dispatch, (authCallback) =>
      UserActions.saveUserToken({ token, authCallback, callback: authCallback, onCartCallback, basketLogin }),
    );
    if (!outcome) return;
    if (outcome.status) {
      await onAuthSuccess(registration);
      return;
    }
    onAuthFailure(new ApiClientError(outcome.message));
    AlertHelper.showAlert(
      I18nService.t(registration?.isFbUser ? 'myAccount:facebookLoginError' : 'myAccount:submitErrorTitle'),
      outcome.message || I18nService.t('common:genericError'),
      { text: I18nService.t('discovery:close') },
    );
  }

  const by = (partner: typeof appleSignIn, registration: Registration) => async (): Promise<void> =>
    onSubmitSuccess(await partner(onAuthFailure), registration);

  return {
    facebookLogin: by(facebookSignIn, { isFbUser: true }),
    appleLogin: by(appleSignIn, { isAppleUser: true }),
    onSubmitSuccess,
    onSubmitFailure: onAuthFailure,
  };
}
