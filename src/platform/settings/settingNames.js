// @ts-check

/** What a build hands to the app. Plain JavaScript, because `app.config.js` reads it too. */
export const settingNames = /** @type {const} */ ([
  'CONCEPT',
  'REGION',
  'ENV',
  'SCHEME',
  'APP_ID_IPHONE',
  'APP_ID_ANDROID',
  'CLIENT_ID_IPHONE',
  'CLIENT_ID_ANDROID',
  'CLIENT_SECRET_IPHONE',
  'CLIENT_SECRET_ANDROID',
  'API_BASE_URL',
  'VERSION_BASE_URL_UAT',
  'APP_STORE_URL',
  'PLAY_STORE_URL',
  'APPLE_APP_ID',
  'APP_GROUPS',
  /** The web sites whose links open the app, separated by commas. */
  'LINK_HOSTS',
  'BUGSNAG_KEY',
  'GOOGLE_SERVICES_DIR',
  'BRANCH_KEY',
  'MOENGAGE_APP_ID',
  'ONESIGNAL_APP_ID',
  'POSTHOG',
  'CONTENTSQUARE',
  'FACEBOOK_APP_ID',
  'GOOGLE_MAPS_KEY',
  'APPLE_TEAM_ID',
  'APPLE_PAY_MERCHANT_ID',
  /** "name:password@" of the staging web sites: the general one and India's. */
  'STAGING_USER_INFO',
  'STAGING_USER_INFO_INDIA',
  /** For how many milliseconds the logo stands at least; a second unless said otherwise. */
  'LOGO_TIME',
]);
