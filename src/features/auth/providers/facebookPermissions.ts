import { facebookLogin, type PermissionOutcome } from '@/platform/services/signInFacebook';

export const FB_ENDPOINTS = { permissions: '/me/permissions' } as const;

/** What to do about people who sign in and decline some of what was asked for. */
export const DeclinedPermissionHandlerType = {
  ExplainToReprompt: 'EXPLAIN_TO_REPROMPT',
  ManualCollectFallback: 'MANUAL_COLLECT_FALLBACK',
} as const;

interface DeclinedPermissionOptions {
  type: (typeof DeclinedPermissionHandlerType)[keyof typeof DeclinedPermissionHandlerType];
  /** Answers whether people want to be asked again for what they have declined. */
  callback: () => boolean;
}

interface FacebookLoginOptions {
  scope: readonly string[];
  handleGranted?: (accessToken: string) => void;
  handleCanceled?: () => void;
  declinedPermissionOptions?: DeclinedPermissionOptions;
}

/** Resolves with the access token, or with nothing when the log-in failed. */
export async function login(options: FacebookLoginOptions): Promise<string | undefined> {
  try {
    const { accessToken } = await facebookLogin.requestPermissions(options.scope, (outcome) =>
      handleOutcome(options, outcome),
    );
    return accessToken;
  } catch {
    return undefined;
  }
}

function handleOutcome(
  options: FacebookLoginOptions,
  { isCancelled, declinedPermissions, accessToken }: PermissionOutcome,
) {
  const { handleGranted, handleCanceled, declinedPermissionOptions } = options;
  if (isCancelled) {
    handleCanceled?.();
    return;
  }
  if (declinedPermissionOptions && declinedPermissions.length > 0) {
    const { type, callback } = declinedPermissionOptions;
    const isWanted = callback();
    if (type === DeclinedPermissionHandlerType.ManualCollectFallback) return;
    if (isWanted) {
      // The second log-in tells what was granted in the end.
      login({ ...options, scope: declinedPermissions });
      return;
    }
  }
  handleGranted?.(accessToken ?? '');
}

interface Scopes {
  scope: readonly string[];
  requiredScope: readonly string[];
  grantedScope: readonly string[];
}

/** Permissions that are needed, were asked for, and weren't given. */
export const getUngrantedRequiredScope = ({ scope, requiredScope, grantedScope }: Scopes) =>
  requiredScope.filter((permission) => scope.includes(permission) && !grantedScope.includes(permission));

export async function isGrantedScope(scope: readonly string[]): Promise<boolean> {
  try {
    const { data } = await facebookLogin.graphRequest(FB_ENDPOINTS.permissions);
    const grantedScope = data
      .filter(({ status }) => status === 'granted')
      .map(({ permission }) => permission);
    return getUngrantedRequiredScope({ scope, requiredScope: scope, grantedScope }).length === 0;
  } catch {
    return false;
  }
}
