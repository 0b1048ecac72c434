import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { MfaType } from '@/graphql/generated/schema';
import { InlineChallengeLockAndKey } from '@/kit/core/icons/InlineChallengeLockAndKey';
import { Text } from '@/kit/core/Text';
import { LDButton } from '@/kit/native/LDButton';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ChallengePage } from './ChallengePage';
import { Destination } from './Destination';
import { useInlineChallengeCoordination } from './InlineChallengeCoordinatorContext';
import { channelMessages, inlineChallengeMessages as messages } from './inlineChallenge.messages';
import { useChallengeAction } from './useChallengeAction';
import { useChallengeEvents } from './useChallengeEvents';

const { SendCode, Cancel, NoPhone } = AuthScreenElement;

/** Says where the code will go, and sends it. */
export function InlineChallengeLandingScreen() {
  const { formatMessage } = useIntl();
  const { phoneOption, emailOption, requestOTP, hasLeft } = useInlineChallengeCoordination();
  const firstChoice = phoneOption ? MfaType.Phone : MfaType.Email;
  const { type = firstChoice } = useRouteParams<{ type: MfaType }>();
  const isPhone = type === MfaType.Phone;
  const shown = isPhone ? [SendCode, Cancel, NoPhone] : [SendCode, Cancel];
  const { click } = useChallengeEvents(AuthScreen.InlineChallengeLanding, type, shown);
  const { run, loading } = useChallengeAction();

  function sendCode() {
    click(SendCode);
    run(async () => {
      await requestOTP(type);
      if (hasLeft()) return;
      LDNavigation.performWhenAvailable(() =>
        LDNavigation.navigateToRoute(LDNavigableRoute.InlineChallengeOTPInput, { type }),
      );
    });
  }

  function takeEmail() {
    click(NoPhone);
    LDNavigation.navigateToRoute(
      LDNavigableRoute.InlineChallengeLanding,
      { type: MfaType.Email },
      { navMethodOverride: 'replace' },
    );
  }

  return (
    <ChallengePage
      screenName={AuthScreen.InlineChallengeLanding}
      illustration={InlineChallengeLockAndKey}
      header={formatMessage(messages.landingHeader)}
      text={formatMessage(channelMessages[type].landing)}
      onClose={() => click(Cancel)}
      baseTestID="inline-challenge-landing-screen"
      footer={<LDButton title={formatMessage(messages.sendCode)} loading={loading} onClick={sendCode} />}
    >
      <Destination type={type} />
      {isPhone && (
        <Text variant="secondaryBody2" color="secondary">
          {formatMessage(messages.rates)}
        </Text>
      )}
      {isPhone && emailOption && (
        <LDButton buttonType="flat" title={formatMessage(messages.noPhone)} onClick={takeEmail} />
      )}
    </ChallengePage>
  );
}
