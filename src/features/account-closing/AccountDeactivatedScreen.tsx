import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { LDNavigation } from '@/navigation/LDNavigation';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { useScreenParams } from '@/navigation/useScreenParams';
import { deactivationMessages as messages } from './deactivation.messages';
import { ResultFrame } from './ResultFrame';

const ROUTE = AccountSettingsRoute.AccountDeactivated;

/** Says that the account is deactivated. The next log-in wakes it up again. */
export function AccountDeactivatedScreen() {
  const { formatMessage } = useIntl();
  const params = useScreenParams(ROUTE, 'userInfo');
  const { navigateToAuth } = useAuthNavigation();
  useScreenEvents(ROUTE);

  function logIn() {
    LdAnalyticsAuthShared.trackAccountCreationUiEventClick(
      AuthScreen.CreateAccount,
      AuthScreenElement.HaveAccount,
    );
    // Home lies below the sign-in, so that nobody comes back to this screen.
    LDNavigation.performWhenAvailable(() => LDNavigation.resetToHome(() => navigateToAuth()));
  }

  return (
    params && (
      <ResultFrame
        name={ROUTE}
        heading={formatMessage(messages.deactivated)}
        text={formatMessage(messages.deactivatedText)}
        userInfo={params.userInfo}
      >
        <Button variant="secondary" size="large" onClick={logIn} testId="AccountDeactivated.reactivate">
          {formatMessage(messages.reactivateAccount)}
        </Button>
      </ResultFrame>
    )
  );
}
