export const LOGIN_URI = 'oauth/token';
export const APPLE_URI = '/customer/login/apple';
export const LOGIN_FB_URI = '/customer/loginFacebook';

export const ACCESS_TOKEN_HEADER = 'access_token';
export const CONTENT_TYPE_HEADER = 'Content-Type';
export const REQUEST_ID_HEADER = 'X-Request-ID';
export const TRACE_ID_HEADER = 'X-Trace-ID';
export const VERSION_HEADER = 'tvg_oattr_ver';
export const CODE_BUNDLE_HEADER = 'tvg_oattr_code';
export const PLATFORM_HEADER = 'tvg_oattr_type';
export const INSTALLER_HEADER = 'tvg_oattr_installer';

export const ContentTypeHeader = {
  urlEncoded: 'application/x-www-form-urlencoded; charset=UTF-8',
  json: 'application/json',
} as const;

export const GrantTypes = {
  clientCredentials: 'client_credentials',
  refreshToken: 'refresh_token',
  password: 'password',
} as const;

export const UserTypes = { guest: 'guest', registered: 'registered', employee: 'employee' } as const;

export const ReportingErrorTypes = {
  UI_CART_FAILED_ERROR: 'UI_CART_FAILED_ERROR',
  API_CART_FAILED_ERROR: 'API_CART_FAILED_ERROR',
} as const;

export const ReportingErrorCategories = { TIME_REPORT: 'TIME_REPORT', API_REPORT: 'API_REPORT' } as const;

export const HybrisErrorTypes = {
  AccessDeniedError: 'AccessDeniedError',
  DuplicateUidError: 'DuplicateUidError',
  FacebookOAuthError: 'FacebookOAuthError',
  InvalidGrantError: 'InvalidGrantError',
  InvalidResourceError: 'InvalidResourceError',
  InvalidTokenError: 'InvalidTokenError',
  UnAuthorised: 'UnauthorizedError',
  PasswordMismatchError: 'PasswordMismatchError',
  ValidationError: 'ValidationError',
  IllegalStateError: 'IllegalStateError',
  ModelRemovalError: 'ModelRemovalError',
  NullPointerError: 'NullPointerError',
  CartError: 'CartError',
  JaloObjectNoLongerValidError: 'JaloObjectNoLongerValidError',
  YNoSuchEntityError: 'YNoSuchEntityError',
  ModelSavingError: 'ModelSavingError',
  NumberFormatError: 'NumberFormatError',
  InsufficientStockError: 'InsufficientStockError',
  ForbiddenError: 'ForbiddenError',
  /** Stands in an error's `reason`, not in its `type`. */
  CartNotFound: 'notFound',
} as const;

/** Faults inside the backend: with status 400 their texts are nothing for the shopper. */
export const HybrisIgnoreErrorTypes: readonly string[] = [
  HybrisErrorTypes.IllegalStateError,
  HybrisErrorTypes.ModelRemovalError,
  HybrisErrorTypes.NullPointerError,
  HybrisErrorTypes.JaloObjectNoLongerValidError,
  HybrisErrorTypes.YNoSuchEntityError,
  HybrisErrorTypes.ModelSavingError,
  HybrisErrorTypes.NumberFormatError,
];
