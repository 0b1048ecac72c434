import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { translate } from '@/config/texts/translate';
import { identityMessages } from '@/domain/account/identity.messages';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { verifyEmailMessages as messages } from './verifyEmail.messages';

const { trackEmailVerificationUiEventShow, trackEmailVerificationUiEventClick } = LdAnalyticsAuthShared;

/** Says that a link is in the mail, and closes the screen once that was read. */
export function useConfirmationDialog(onComplete?: () => void) {
  const closeScreen = useCloseScreen({ wholeFlow: true });

  function leave() {
    trackEmailVerificationUiEventClick(AuthScreen.ConfirmationSent, AuthScreenElement.GotIt);
    closeScreen(() => onComplete?.());
  }

  return function showConfirmationDialog() {
    trackEmailVerificationUiEventShow(AuthScreen.ConfirmationSent, AuthScreenElement.GotIt);
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title: translate(messages.confirmationSentTitle),
        body: translate(messages.confirmationSentBody),
        affirmText: translate(identityMessages.gotIt),
        onAffirm: leave,
      }),
    );
  };
}
