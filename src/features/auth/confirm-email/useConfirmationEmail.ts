import { useIntl } from 'react-intl';
import { type AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { usePresentError } from '@/frame/usePresentError';
import { useVerifyCurrentEmailAuthenticatedMutation } from '@/graphql/generated/challenges';
import { useHasLeft } from '@/navigation/useHasLeft';
import { useRouteParams } from '@/navigation/useRouteParams';
import { confirmEmailMessages as messages } from './confirmEmail.messages';

/** `confirmCurrentEmail` sends the e-mail; without it, the e-mail goes to the signed-in user. */
export interface ConfirmCurrentEmailParams {
  confirmCurrentEmail?: () => Promise<unknown>;
  challengeId?: string;
  /** Why the address has to be confirmed; only analytics read it. */
  challengeContext?: string;
  onEmailSent?: () => void;
  onFlowAborted?: () => void;
}

const { trackForceEmailVerificationUiEventShow, trackForceEmailVerificationUiEventClick } =
  LdAnalyticsAuthShared;

/** What both screens do: send the e-mail, and name its address. */
export function useConfirmationEmail(
  screen: AuthScreen,
  button: AuthScreenElement,
  onSent?: (params: ConfirmCurrentEmailParams) => void,
) {
  const { formatMessage } = useIntl();
  const params = useRouteParams<ConfirmCurrentEmailParams>();
  const presentError = usePresentError();
  const { confirmCurrentEmail, challengeId = '', challengeContext } = params;
  const { user } = useCurrentUser();
  const [confirmForUser] = useVerifyCurrentEmailAuthenticatedMutation({ fetchPolicy: 'no-cache' });
  const hasLeft = useHasLeft();

  useLogOnce(() => {
    for (const element of [AuthScreenElement.Cancel, button]) {
      trackForceEmailVerificationUiEventShow(screen, element, challengeContext, challengeId);
    }
  });

  async function send() {
    trackForceEmailVerificationUiEventClick(screen, button, challengeContext, challengeId);
    try {
      await (confirmCurrentEmail?.() ?? confirmForUser({ variables: { challengeId } }));
      if (!hasLeft()) onSent?.(params);
    } catch (error) {
      if (!hasLeft()) presentError({ error });
    }
  }

  return { send, email: user?.account?.email || formatMessage(messages.defaultEmail) };
}
