import { useIntl } from 'react-intl';
import { ErrorState, type ErrorStateProps } from '@/kit/core/error/ErrorState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LogOutDialogRoute } from '@/navigation/routes/account';
import { accountMessages as messages } from './account.messages';

/** In place of an account that can't be loaded. Whoever is stuck here can sign out, and in again. */
export function AccountErrorState({ actions = [], cx, ...props }: ErrorStateProps) {
  const { formatMessage } = useIntl();
  const logOut = {
    label: formatMessage(messages.logOut),
    variant: 'secondary',
    onPress: () => LDNavigation.navigateToRoute(LogOutDialogRoute.LogOutDialog),
  } as const;
  return <ErrorState {...props} actions={[...actions, logOut]} cx={[{ flexGrow: 1 }, cx]} />;
}
