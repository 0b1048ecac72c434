import { type AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

/** Password reset: leads to the screen that sends a link for a new one, with the address filled in. */
export function openForgotPassword(screen: AuthScreen, shouldLog: boolean, email: string) {
  if (shouldLog) LdAnalyticsAuthShared.trackLoginUiEventClick(screen, AuthScreenElement.ForgotPassword);
  // Pressed as soon as the form is there, while the router still opens it.
  LDNavigation.performWhenAvailable(() =>
    LDNavigation.navigateToRoute(LDNavigableRoute.PasswordReset, { email }),
  );
}
