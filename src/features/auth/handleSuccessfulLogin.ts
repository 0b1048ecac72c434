import { LDNavigation } from '@/navigation/LDNavigation';
import type { OriginPayload } from './originPayload';

/**
 * Leads back to what the sign-in was asked for, and closes it unless it has been closed already. The router drops it
 * while another move runs; see `useLeaveSignedIn`.
 */
export function handleSuccessfulLogin(
  originPayload?: OriginPayload,
  onSuccess?: () => void,
  isClosed = false,
) {
  const { props, details } = originPayload ?? {};
  if (props?.redirect) {
    LDNavigation.redirectUsingNewNavigation(props.redirect);
    return;
  }
  const goOn = () => {
    // A move of its own: a browser would keep the steps of the sign-in, and "Back" lead into them.
    if (details) {
      LDNavigation.performWhenAvailable(() => LDNavigation.navigateToURL(details.url, props));
    }
    onSuccess?.();
  };
  if (isClosed) goOn();
  else LDNavigation.popRootNavigator(goOn);
}
