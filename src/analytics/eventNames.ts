/** Events that several features log. The service takes names of at most 40 characters. */
export const GTAG_EVENT_LOGIN = 'login';
export const GTAG_EVENT_SIGN_UP = 'sign_up';
export const LD_JWT_REFRESH_FAILED_UI_EVENT = 'ld_jwt_refresh_failed_ui_event';
export const LD_CAPTCHA_UI_EVENT = 'ld_captcha_ui_event';
export const LD_EXCEPTION_ERROR = 'ld_exception_error';
export const LD_EVENT_APP_STATE_ACTIVE = 'ld_event_app_state_active';
export const LD_EVENT_DEVICE_INFO = 'ld_event_device_info';
export const LD_MEMORY_WARNING_EVENT = 'ld_memory_warning_event';
export const LD_EVENT_IDFA_PRIVACY = 'ld_event_idfa_privacy';
export const LD_PERMISSIONS_UI_EVENT = 'ld_permissions_ui_event';
export const LD_PERMISSIONS_STATUS = 'ld_permissions_status';
export const LD_PAYMENTS_UI_EVENT = 'ld_payments_ui_event';
export const LD_KYC_UI_EVENT = 'ld_kyc_ui_event';
export const LD_SELL_FASTER_UI_EVENT = 'ld_sell_faster_ui_event';
export const LD_SWAP_PROMOTION_UI_EVENT = 'ld_swap_promotion_ui_event';
export const LD_PROMOTION_PURCHASED_EVENT = 'ld_promotion_purchased_event';
export const LD_PROMOTION_SUBSCRIPTION_PURCHASED_EVENT = 'ld_promotion_subscription_purchased';
export const LD_PROMOTION_SUBSCRIPTION_TRIAL_EVENT = 'ld_promotion_subscription_trial_event';
export const LD_ITEM_DASHBOARD_UI_EVENT = 'ld_item_dashboard_ui_event';
export const LD_SELLING_DASHBOARD_UI_EVENT = 'ld_selling_dashboard_ui_event';
export const LD_MY_ACCOUNT_UI_EVENT = 'ld_my_account_ui_event';
export const LD_INSTANT_OFFER_EVENT = 'ld_instant_offer_event';
export const LD_GEOCODING_USAGE = 'ld_geocoding_usage';
export const LD_SELL_SAVED_ITEMS_UI_EVENT = 'ld_sell_saved_items_ui_event';
export const LD_ITEM_SAVED_EVENT = 'item_saved';
export const LD_EVENT_CBP_FORM = 'ld_event_cbp_form';
export const PUSH_OPEN_EVENT = 'push_open_event';

/** The `method` of a log-in or sign-up by e-mail. */
export const LD_EVENT_PARAM_EMAIL = 'email';
