import type { AuthReturn } from '#/features/user/auth/SignInParams';

type Resume = 'onCallback' | 'onBuyNowCallback';

/** Lets the shopper go on with what the sign-in held up. */
export function resumeCaller(params: AuthReturn, ...order: [Resume, Resume]): void {
  if (params.isFromVelora) params.onVeloraCallback?.();
  else for (const name of order) params[name]?.(true, '');
}
