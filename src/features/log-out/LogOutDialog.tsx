import { useIntl } from 'react-intl';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { useAuth } from '@/domain/session/useAuth';
import { useAnswerDialog } from '@/frame/dialogs/useAnswerDialog';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDAffirmRejectDialog } from '@/kit/native/dialog/LDAffirmRejectDialog';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { logOutMessages as messages } from './logOut.messages';

/** Dialog that logs out. It stays until the session has ended, and lets people try again if it hasn't. */
export function LogOutDialog() {
  const { formatMessage } = useIntl();
  const { handleLogout } = useAuth();
  const { startLoading, stopLoading } = useLoadingState();
  const answer = useAnswerDialog();

  const { run: logOut } = useSingleAction(async () => {
    startLoading(formatMessage(messages.loggingOut));
    try {
      await handleLogout();
    } catch (error) {
      LdAnalyticsDebug.logJSError(error, 'Failed to handle logout.');
      LDCommonNavs.presentError({ error });
    }
    LDNavigation.performWhenAvailable(stopLoading);
  });

  useAndroidBackButton(() => {
    answer();
    return true;
  });

  return (
    <LDAffirmRejectDialog
      title={formatMessage(messages.title)}
      body={formatMessage(messages.body)}
      affirmText={formatMessage(messages.logOut)}
      rejectText={formatMessage(messages.cancel)}
      onAffirm={logOut}
      onReject={() => answer()}
    />
  );
}
