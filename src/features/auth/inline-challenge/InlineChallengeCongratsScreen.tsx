import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { MfaType } from '@/graphql/generated/schema';
import { InlineChallengeCongratsHeader } from '@/kit/core/icons/InlineChallengeCongratsHeader';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ChallengePage } from './ChallengePage';
import { useInlineChallengeCoordination } from './InlineChallengeCoordinatorContext';
import { inlineChallengeMessages as messages } from './inlineChallenge.messages';
import { useChallengeEvents } from './useChallengeEvents';

const screen = AuthScreen.InlineChallengeCongrats;
const READING_TIME = 2000;

/** Says that the code was right, and closes by itself. */
export function InlineChallengeCongratsScreen() {
  const { formatMessage } = useIntl();
  const { type = MfaType.Email } = useRouteParams<{ type: MfaType }>();
  const { click } = useChallengeEvents(screen, type, [AuthScreenElement.Cancel]);
  const { close } = useInlineChallengeCoordination();

  const finish = useEffectEvent(() => close());
  useEffect(() => {
    const timer = setTimeout(() => finish(), READING_TIME);
    return () => clearTimeout(timer);
  }, []);

  return (
    <ChallengePage
      screenName={screen}
      illustration={InlineChallengeCongratsHeader}
      header={formatMessage(messages.congratsHeader)}
      text={formatMessage(messages.congratsText)}
      onClose={() => click(AuthScreenElement.Cancel)}
      // The back key closes the flow: the code was used, so there is nothing to go back to.
      onBackPressed={() => {
        close();
        return true;
      }}
    />
  );
}
