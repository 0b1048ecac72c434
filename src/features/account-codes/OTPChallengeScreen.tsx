import { useIntl } from 'react-intl';
import { AuthScreen } from '@/analytics/auth/authNames';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useGenerateMultifactorChallengeMutation } from '@/graphql/generated/account-details';
import { LDButton } from '@/kit/native/LDButton';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { accountCodesMessages as messages, textedCodeMessage } from './accountCodes.messages';
import { CodeEntry } from './CodeEntry';
import { EmailChallengeInfoScreen } from './EmailChallengeInfoScreen';
import { useChallengeParams } from './useChallengeParams';

/** Texts a code to the user's phone. Who has confirmed none learns of the other way at once. */
export function OTPChallengeScreen() {
  const { formatMessage } = useIntl();
  const challenge = useChallengeParams();
  const profile = useCurrentUser().user?.profile;
  const [generateChallenge] = useGenerateMultifactorChallengeMutation({ fetchPolicy: 'no-cache' });

  if (!challenge) return null;
  if (!profile?.isPhoneNumberVerified) return <EmailChallengeInfoScreen />;
  return (
    <CodeEntry
      challenge={challenge}
      screen={AuthScreen.PinCodeInput}
      text={formatMessage(textedCodeMessage, { digits: profile.phoneNumber?.slice(-4) ?? '' })}
      sendCode={async () => (await generateChallenge()).data.generateMultifactorChallenge}
    >
      <LDButton
        buttonType="flat"
        title={formatMessage(messages.anotherWay)}
        onClick={() => LDNavigation.navigateToRoute(LDNavigableRoute.EmailChallengeInfo, challenge)}
      />
    </CodeEntry>
  );
}
