import type { LoginOriginSource } from '#/api/LoginOriginSource';

type Resume = (isDone: boolean, message: string) => void;

/** What the shopper was about to do. It travels from sign-in to sign-up to the mobile number, and runs at the end. */
export interface AuthReturn {
  readonly onCallback?: Resume;
  readonly onBuyNowCallback?: Resume;
  /** Runs before the screen closes. */
  readonly onDismissCallback?: () => void;
  /** Runs in place of the first two for a shopper who comes from the loyalty programme. */
  readonly onVeloraCallback?: () => void;
  readonly isFromVelora?: boolean;
  /** The sign-in is a step of a checkout. */
  readonly fromBasket?: boolean;
  readonly loginOriginSource?: LoginOriginSource;
}

interface WaitingFavourite {
  /** Says why to sign in, and runs `addProductToFavourite` after it. */
  readonly showFavourites?: boolean;
  readonly addProductToFavourite?: () => void;
}

export interface SignInParams extends AuthReturn, WaitingFavourite {
  readonly showCheckoutAsGuest?: boolean;
  readonly isFromSignUp?: boolean;
  /** When a forgotten password was replaced while this screen waited: what was typed before is of no use. */
  readonly passwordReplacedAt?: number;
}

export interface SignUpParams extends AuthReturn, WaitingFavourite {
  readonly isFromSignIn?: boolean;
}
