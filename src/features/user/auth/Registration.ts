import { SignInType } from '#/events/SignInType';

/** How a customer came in: by a partner, or with this record of a sign-up. A plain sign-in has none. */
export interface Registration {
  readonly isFbUser?: boolean;
  readonly isAppleUser?: boolean;
  /** With its dialling code. */
  readonly mobileNumber?: string;
  readonly subscribeNewsLetter?: boolean;
}

export function signInTypeOf({ isFbUser, isAppleUser }: Registration = {}): SignInType {
  if (isFbUser) return SignInType.facebook;
  return isAppleUser ? SignInType.apple : SignInType.email;
}
