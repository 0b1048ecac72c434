import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { OriginPayload } from './originPayload';

/** Leads back to what the sign-in was asked for. The router drops it while another move runs; see `leaveSignedIn`. */
export function handleSuccessfulLogin(originPayload?: OriginPayload, onSuccess?: () => void) {
  const { props, details } = originPayload ?? {};
  if (props?.redirect) {
    LDNavigation.redirectUsingNewNavigation(props.redirect);
    return;
  }
  LDNavigation.popRootNavigator((lockContext) => {
    onSuccess?.();
    if (details) LDNavigation.navigateToURL(details.url, props, { lockContext });
  });
}

/** Resolves when the sign-in has closed. */
export const leaveSignedIn = (originPayload?: OriginPayload, onSuccess?: () => void) =>
  new Promise<void>((resolve) => {
    LDNavigation.performWhenAvailable(() => {
      try {
        handleSuccessfulLogin(originPayload, onSuccess);
      } catch {
        LDNavigation.navigateToRoute(LDNavigableRoute.Account);
      }
      resolve();
    });
  });
