/**
 * Names three ways to sign in, as values and as a union type.
 */
export const SignInType = { email: 'email', facebook: 'facebook', apple: 'apple' } as const;

export type SignInType = (typeof SignInType)[keyof typeof SignInType];
