import { GoogleLoginStatusCodes } from '@/platform/services/googleLoginStatusCodes';

const { SIGN_IN_CANCELLED, SIGN_IN_CANCELLED_IOS, INTERNAL_ERROR, IN_PROGRESS } = GoogleLoginStatusCodes;
const cancelled: readonly unknown[] = [SIGN_IN_CANCELLED, SIGN_IN_CANCELLED_IOS, INTERNAL_ERROR];

const codeOf = (error: unknown) =>
  typeof error === 'object' && error !== null && 'code' in error ? error.code : undefined;

/** Tells a person who has changed their mind from a failure. */
export function handleGoogleError(error: unknown, onCancel: () => void, onError: (error: unknown) => void) {
  const code = codeOf(error);
  if (cancelled.includes(code)) onCancel();
  else if (code !== IN_PROGRESS) onError(error);
}
