import { useRef } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { isConnectionError } from '@/data/errors/ErrorType';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { useAuth } from '@/domain/session/useAuth';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { WarningOutlined } from '@/kit/core/icons/WarningOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { AccountSettingsRoute, type ClosingAccount } from '@/navigation/routes/account';
import { useHoldScreen } from '@/navigation/useHoldScreen';
import { useAccountDeactivationDeletionProvider } from './AccountDeactivationDeletionProvider';
import { accountClosingMessages as messages } from './accountClosing.messages';

interface CloseAccountOptions {
  userInfo: ClosingAccount | undefined;
  /** Closes the account on the server; rejects when it is still open. */
  request: (notes: string) => Promise<unknown>;
  /** Message that the account is still open. */
  failure: MessageDescriptor;
  /** The same for the error log. */
  failureLog: string;
  resultRoute: typeof AccountSettingsRoute.AccountDeactivated | typeof AccountSettingsRoute.DeletedAccount;
}

/** Closes the account, logs out, and shows over Home what has happened. */
export function useCloseAccount(options: CloseAccountOptions) {
  const { userInfo, request, failure, failureLog, resultRoute } = options;
  const { reason, moreNotes } = useAccountDeactivationDeletionProvider();
  const { handleLogout } = useAuth();
  const showFailure = useFailureToast();
  // When only the log-out fails, the next press goes on with that.
  const hasClosed = useRef(false);
  const { hold, release } = useHoldScreen();

  async function close() {
    if (!hasClosed.current) {
      try {
        await request(`${reason}. ${moreNotes}`);
      } catch (error) {
        LdAnalyticsDebug.logApolloError(error, 'network', failureLog);
        // The server takes the same request again as done.
        return showFailure(isConnectionError(error) ? messages.lostAnswer : failure);
      }
      hasClosed.current = true;
    }
    try {
      await handleLogout({ beforeLeaving: release });
    } catch (error) {
      LdAnalyticsDebug.logApolloError(error, 'network', 'Failed to handle logout.');
      return showFailure(messages.logoutErrorMsg);
    }
    const flow = AccountSettingsRoute.AccountDeactivationDeletionStack;
    LDNavigation.performWhenAvailable(() =>
      navigationRef.navigate(flow, { screen: resultRoute, params: { userInfo } }),
    );
  }

  return useSingleAction(() => {
    hold();
    return close().finally(release);
  });
}

function useFailureToast() {
  const { formatMessage } = useIntl();
  const { showToast } = useProvideToast();
  const { white } = useTheme().palette.common;
  return (message: MessageDescriptor) =>
    showToast({ icon: <WarningOutlined htmlColor={white} />, title: formatMessage(message) });
}
