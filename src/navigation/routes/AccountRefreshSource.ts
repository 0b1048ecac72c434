/** After which event the signed-in user is fetched again. */
export const AccountRefreshSource = {
  ACCOUNT: 'account',
  ACCOUNT_SETTINGS: 'account_settings',
  ACCOUNT_SETTINGS_FOCUS: 'account_settings_FOCUS',
  ACCOUNT_VERIFICATION_BANNER: 'account_verification_banner',
  ACCOUNT_VERIFICATION_SCREEN: 'account_verification_screen',
  CHANGE_LOCATION: 'change_location',
  CHECK_INIT_AUTH: 'check_init_auth',
  DISCUSSION: 'discussion',
  FACEBOOK_CONNECT: 'facebook_connect',
  NETWORK_STATE_REFRESH: 'NETWORK_STATE_REFRESH',
  PREMIUM_LANDING: 'premium_landing',
  PREMIUM_LANDING_ALT: 'premium_landing_alt',
  PROFILE_IMAGE: 'profile_image',
  CERTALO: 'certalo',
  UPDATE_NAME: 'update_name',
  VERIFY_PHONE: 'verify_phone',
  VERIFY_LOCATION: 'verify_location',
  PRIVACY_SCREEN: 'privacy_screen',
  DAILY_STREAK_TOAST: 'daily_streak_toast',
  SERVICE_POST_CREATION: 'service_post_creation',
  SERVICE_POST_UPDATE: 'service_post_update',
} as const;

export type AccountRefreshSource = (typeof AccountRefreshSource)[keyof typeof AccountRefreshSource];
