import { SIGN_IN_WITH_APPLE_ERROR_USER_CANCELED } from '@/platform/services/appleErrors';
import { type AppleResponse, SignInWithAppleNative } from '@/platform/services/signInApple';

interface AppleRequest {
  scope: readonly string[];
  clientId: string;
  state: string;
  redirectUri: string;
}

/** Signs in with Apple. Nothing if people close its sheet, or if the answer is to another attempt. */
export async function signInWithApple({
  scope,
  clientId,
  state,
  redirectUri,
}: AppleRequest): Promise<(AppleResponse & { code: string }) | undefined> {
  try {
    const response = await SignInWithAppleNative.signInWithApple(scope, clientId, state, redirectUri);
    return response?.code && response.responseState === state
      ? { ...response, code: response.code }
      : undefined;
  } catch (error) {
    if (error instanceof Error && error.message === SIGN_IN_WITH_APPLE_ERROR_USER_CANCELED) return undefined;
    throw error;
  }
}
