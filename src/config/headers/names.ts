/** The local backend imports these names too, so nothing of React Native may be imported here. */
export const HEADER_DEVICE_TIMEZONE = 'X-LD-DEVICE-TIMEZONE';
export const HEADER_USER_AGENT = 'X-LD-USER-AGENT';
export const HEADER_APP_VERSION = 'X-LD-APP-VERSION';
export const HEADER_REQUEST_ID = 'X-LD-REQUEST-ID';
export const HEADER_SESSION_ID = 'X-LD-SESSION-ID';
export const HEADER_LAST_SEARCH_SESSION_ID = 'X-LD-LAST-SEARCH-SESSION-ID';

export const HEADER_DEVICE_TOKEN = 'X-LD-DEVICE-TOKEN';
export const HEADER_DEVICE_LOCATION = 'X-LD-DEVICE-LOCATION';
export const HEADER_SCREEN_NAME = 'X-LD-SCREEN-NAME';
export const HEADER_USER_CONTEXT = 'X-LD-USER-CONTEXT';
export const HEADER_JWT_TOKEN = 'Authorization';
export const HEADER_SESSION_TOKEN = 'X-LD-SESSION-TOKEN';
export const HEADER_WEB_USER_AGENT = 'X-LD-WEB-USER-AGENT';

export const HEADER_DO_NOT_SELL = 'X-LD-DO-NOT-SELL';
export const HEADER_DEVICE_AD_ID = 'X-LD-DEVICE-AD-ID';
export const HEADER_DEVICE_BING_CLIENT_ID = 'X-LD-DEVICE-BING-CLIENT-ID';

/** Sent to the development environment only. */
export const HEADER_AUTH_PASS = 'X-LD-AUTH-PASS';
export const HEADER_USER_ID = 'X-LD-USER-ID';
export const HEADER_ANONYMOUS = 'X-LD-ANONYMOUS';

export const HEADER_CAPTCHA_TOKEN = 'ld-captcha-token';
export const HEADER_CAPTCHA_SESSION_ID = 'ld-captcha-session-id';
export const HEADER_USER_SEARCH_ID = 'x-user-search-id';
export const OPERATION_NAME_HEADER = 'X-LD-OPERATION-NAME';
