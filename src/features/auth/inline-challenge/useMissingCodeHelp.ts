import { useIntl } from 'react-intl';
import { AuthScreenElement } from '@/analytics/auth/authNames';
import { useActionSheet } from '@/frame/useActionSheet';
import { MfaType } from '@/graphql/generated/schema';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useInlineChallengeCoordination } from './InlineChallengeCoordinatorContext';
import { inlineChallengeMessages as messages } from './inlineChallenge.messages';
import { useAccountRecovery } from './useAccountRecovery';
import type { useChallengeAction } from './useChallengeAction';
import type { useChallengeEvents } from './useChallengeEvents';

interface MissingCode {
  type: MfaType;
  events: ReturnType<typeof useChallengeEvents>;
  run: ReturnType<typeof useChallengeAction>['run'];
  resend: () => void;
}

const { DidntReceive, Resend, AccountRecovery, NoPhone, Help } = AuthScreenElement;

/** Opens the list of what to do without a code. */
export function useMissingCodeHelp({ type, events, run, resend }: MissingCode) {
  const { formatMessage } = useIntl();
  const { emailOption, requestOTP, hasLeft } = useInlineChallengeCoordination();
  const { navigateToHelpCenter } = useHelpCenterNavigation();
  const recoverAccount = useAccountRecovery(run);
  const { show } = useActionSheet();

  const takeEmail = () =>
    run(async () => {
      await requestOTP(MfaType.Email);
      if (hasLeft()) return;
      const params = { type: MfaType.Email };
      LDNavigation.navigateToRoute(LDNavigableRoute.InlineChallengeOTPInput, params, {
        navMethodOverride: 'push',
      });
    });

  const noAccess =
    type === MfaType.Email
      ? { element: AccountRecovery, label: messages.cantAccessEmail, act: recoverAccount }
      : { element: NoPhone, label: messages.cantAccessPhone, act: takeEmail };
  const choices = [
    { element: Resend, label: messages.resendCode, act: resend },
    ...(emailOption ? [noAccess] : []),
    { element: Help, label: messages.helpPage, act: navigateToHelpCenter },
  ];

  return () => {
    events.click(DidntReceive);
    for (const { element } of choices) events.show(element);
    const options = [...choices.map(({ label }) => label), commonActions.cancel].map((label) =>
      formatMessage(label),
    );
    show({ options, cancelButtonIndex: choices.length }, (index) => {
      const choice = choices[index];
      if (!choice) return;
      events.click(choice.element);
      choice.act();
    });
  };
}
