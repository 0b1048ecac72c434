import { useIntl } from 'react-intl';
import { AuthScreen } from '@/analytics/auth/authNames';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import type { EmailedChallenge } from '@/navigation/routes/accountChallenge';
import { emailedCodeMessage } from './accountCodes.messages';
import { CodeEntry } from './CodeEntry';
import { useChallengeParams } from './useChallengeParams';
import { useEmailChallenge } from './useEmailChallenge';

/** Takes the code that was e-mailed. */
export function EmailChallengeScreen() {
  const { formatMessage } = useIntl();
  const challenge = useChallengeParams<EmailedChallenge>('mfaResponse', 'phoneNumber');
  const email = useCurrentUser().user?.account?.email ?? '';
  const sendCode = useEmailChallenge();
  if (!challenge) return null;
  return (
    <CodeEntry
      challenge={challenge}
      screen={AuthScreen.CodeInputThroughEmail}
      text={formatMessage(emailedCodeMessage, { email })}
      firstCode={challenge.mfaResponse}
      sendCode={() => sendCode(challenge.phoneNumber)}
    />
  );
}
