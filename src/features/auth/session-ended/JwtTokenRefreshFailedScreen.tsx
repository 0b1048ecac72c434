import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { LdAnalyticsAuth } from '@/analytics/auth/LdAnalyticsAuth';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { useAuth } from '@/domain/session/useAuth';
import { LDScreen } from '@/frame/LDScreen';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { sessionEndedMessages as messages } from './sessionEnded.messages';

const sessionError = new Error('System: Refresh JWT Token failed. Unauthorized.');

/** Every request fails from here on, so the only way out is the log-out. */
export function JwtTokenRefreshFailedScreen() {
  const { formatMessage } = useIntl();
  const { handleLogout } = useAuth();
  const styles = useStyles();

  useEffect(() => LdAnalyticsAuth.trackShowJwtRefreshFailed(), []);

  const { run: logOut, loading } = useSingleAction(async () => {
    LdAnalyticsAuth.trackClickJwtRefreshFailedLogout();
    try {
      await handleLogout();
    } catch (error) {
      LdAnalyticsDebug.logError(error, 'Clicked logout button in JWT Token Refresh Failed error state.');
      LDCommonNavs.presentError({ error });
    }
  });

  return (
    <LDScreen screenName="JwtTokenRefreshFailedScreen" blockAndroidBackButton>
      <LDNavigationBar title={formatMessage(messages.header)} baseTestID="jwt-token-refresh-failed-screen" />
      <ErrorState
        testId="jwt-token-refresh-failed"
        error={sessionError}
        title={formatMessage(messages.title)}
        description={formatMessage(messages.subtitle)}
        actions={[{ label: formatMessage(messages.logOut), loading, onPress: logOut }]}
        cx={styles.content}
      />
    </LDScreen>
  );
}

const useStyles = makeStyles(() => ({ content: { flex: 1, justifyContent: 'center' } }));
