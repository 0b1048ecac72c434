/** The message with which a closed sheet rejects. */
export const SIGN_IN_WITH_APPLE_ERROR_USER_CANCELED = 'User canceled';
