/** The codes of Google's errors. */
export const GoogleLoginStatusCodes = {
  SIGN_IN_CANCELLED: '12501',
  SIGN_IN_CANCELLED_IOS: '-5',
  INTERNAL_ERROR: '8',
  IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS',
  PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
} as const;
