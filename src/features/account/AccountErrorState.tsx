import { useIntl } from 'react-intl';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { LogOutDialogRoute } from '@/navigation/routes/account';
import { accountMessages as messages } from './account.messages';

interface AccountErrorStateProps {
  error: Error;
  /** The screen from which the account is asked for again. */
  source: AccountRefreshSource;
  testId: string;
}

/** In place of an account that can't be loaded. Whoever is stuck here can sign out, and in again. */
export function AccountErrorState({ error, source, testId }: AccountErrorStateProps) {
  const { formatMessage } = useIntl();
  const { refetchUser } = useCurrentUser();
  const { title, message } = GraphGQLErrorParser(error);
  const logOut = {
    label: formatMessage(messages.logOut),
    variant: 'secondary',
    onPress: () => LDNavigation.navigateToRoute(LogOutDialogRoute.LogOutDialog),
  } as const;
  return (
    <ErrorState
      title={title}
      description={message}
      error={error}
      actions={[{ onPress: () => refetchUser(source), isRetry: true }, logOut]}
      cx={{ flexGrow: 1 }}
      testId={testId}
    />
  );
}
