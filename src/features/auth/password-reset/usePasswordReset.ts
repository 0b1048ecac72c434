import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { translate } from '@/config/texts/translate';
import { identityMessages } from '@/domain/account/identity.messages';
import { usePresentError } from '@/frame/usePresentError';
import { useResetPasswordMutation } from '@/graphql/generated/passwords';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasLeft } from '@/navigation/useHasLeft';
import { passwordResetMessages as messages, sentMessage } from './passwordReset.messages';

const { Send, Resend, GotIt } = AuthScreenElement;
const {
  trackResetPasswordEventClick,
  trackAccountResetPasswordDialogClick,
  trackAccountResetPasswordThrougEmailhShowEvent,
  trackAccountResetPasswordCheckyourEmailDialogShow,
} = LdAnalyticsAuthShared;

/** Sends the mail with the link, and says where to look for it. */
export function usePasswordReset(email: string) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const [resetPassword] = useResetPasswordMutation({ fetchPolicy: 'no-cache' });
  const hasLeft = useHasLeft();
  const presentError = usePresentError();

  /** Answers whether the mail is on its way. */
  async function makeRequest() {
    try {
      await resetPassword({ variables: { email: email.trim() } });
      trackResetPasswordEventClick(Send, true);
      return true;
    } catch (error) {
      if (!hasLeft()) presentError({ error });
      trackResetPasswordEventClick(Send, false);
      return false;
    }
  }

  const { run: resend } = useSingleAction(makeRequest);

  function leave() {
    // The password reset is the only screen here if it was opened from the settings.
    if (navigation.getState().index > 0) LDNavigation.popToTop();
    else LDNavigation.popRootNavigator();
    trackAccountResetPasswordDialogClick(GotIt);
  }

  function tellWhereToLook() {
    trackAccountResetPasswordCheckyourEmailDialogShow();
    trackAccountResetPasswordThrougEmailhShowEvent(Resend);
    trackAccountResetPasswordThrougEmailhShowEvent(GotIt);
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title: translate(messages.sentTitle),
        body: translate(sentMessage),
        affirmText: translate(identityMessages.gotIt),
        rejectText: translate(messages.resend),
        dismissOnReject: false,
        onAffirm: leave,
        onReject: () => {
          trackAccountResetPasswordDialogClick(Resend);
          resend();
        },
      }),
    );
  }

  const { run: send, loading: isSending } = useSingleAction(async () => {
    const isSent = await makeRequest();
    if (isSent && !hasLeft()) tellWhereToLook();
  });

  return { send, isSending };
}
