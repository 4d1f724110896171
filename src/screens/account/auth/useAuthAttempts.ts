import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { SignInType } from '#/events/SignInType';
import { type AuthHost, withAuth } from '#/features/user/auth/withAuth';

export type Auth = ReturnType<typeof withAuth>;
/** Runs a form's own call as one of the screen's attempts. */
export type EmailAttempt = (work: (auth: Auth) => Promise<void>) => Promise<void>;

/** A screen's ways in, one at a time. An attempt lasts until it has failed or the screen is left. */
export function useAuthAttempts(host: AuthHost, onStart: (type: SignInType) => void) {
  const dispatch = useDispatch();
  const [type, setType] = useState<SignInType>();
  const { run, isBusy } = useSingleRun(async (chosen: SignInType, work: (auth: Auth) => Promise<void>) => {
    setType(chosen);
    onStart(chosen);
    await work(withAuth(dispatch, host));
  });
  const byEmail: EmailAttempt = (work) => run(SignInType.email, work);
  return {
    /** Apple shows a sheet of its own. */
    isChanging: isBusy && type !== SignInType.apple,
    byEmail,
    byFacebook: () => run(SignInType.facebook, (auth) => auth.facebookLogin()),
    byApple: () => run(SignInType.apple, (auth) => auth.appleLogin()),
  };
}
