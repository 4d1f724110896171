/*
 * Maps the names of Apple sign-in failures to the English and Arabic text for each.
 */
import type { TextTable } from './Text';

/**
 * The TextTable annotation makes the compiler demand both languages in each entry, but it also
 * widens the keys to plain strings. A misspelt key in a lookup is therefore not reported, and a
 * renamed key has to be changed by hand wherever it is used.
 */
export const appleSignInErrorMessages: TextTable = {
  appleBasicDetailsPermissionsError: {
    en: 'We are not able to fetch the basic apple authentication details. Please grant permission to access the details and retry.',
    ar: 'لم نتمكن من الوصول إلى تفاصيل مصادقة Apple الأساسية. يرجى منح الإذن للوصول إلى التفاصيل وإعادة المحاولة.',
  },
  appleLoginError: { en: 'Apple Login Failed.', ar: 'تعذر تسجيل الدخول باستخدام Apple.' },
  appleLoginFailedRetry: {
    en: 'Failed to login with apple credentials. Please try again later',
    ar: 'تعذر تسجيل الدخول باستخدام اسم مستخدم وكلمة مرور Apple. يرجى المحاولة لاحقًا.',
  },
  appleNotAuthenticated: {
    en: 'User authentication is not successful',
    ar: 'لم تتم المصادقة على المستخدم بنجاح.',
  },
  appleAuthenticationFailedError: {
    en: 'Apple authentication failed. Please try again later.',
    ar: 'فشلت مصادقة Apple. يرجى المحاولة لاحقًا.',
  },
  appleAuthenticationUnknownError: {
    en: 'We are unable to process apple authentication. Please try again later.',
    ar: 'يتعذر علينا متابعة مصادقة Apple. يرجى المحاولة لاحقًا.',
  },
};
