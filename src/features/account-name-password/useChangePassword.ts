import { useIntl } from 'react-intl';
import { AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { PASSWORD_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { newPasswordMessages } from '@/domain/account/newPassword.messages';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { usePresentError } from '@/frame/usePresentError';
import { useChangePasswordMutation } from '@/graphql/generated/account-details';
import { useRefusal } from '@/kit/core/hooks/useRefusal';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useHasLeft } from '@/navigation/useHasLeft';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { changePasswordMessages as messages } from './changePassword.messages';

const { GotIt, Submit, Success } = AuthScreenElement;
const { trackAccountResetPasswordChangePasswordShowEvent: trackShow, trackChangePasswordEventClick } =
  LdAnalyticsAuthShared;

export interface Passwords {
  current: string;
  next: string;
  confirmation: string;
}

/**
 * Sends the new password, and closes the screen once the person has read that it counts. Who has left before hears of
 * it, too: they would go on with the old one.
 */
export function useChangePassword({ current, next, confirmation }: Passwords) {
  const { formatMessage } = useIntl();
  const closeScreen = useCloseScreen();
  const { user } = useCurrentUser();
  const [changePassword] = useChangePasswordMutation({ fetchPolicy: 'no-cache' });
  const wrongCurrent = useRefusal(current);
  const mismatch = useRefusal(confirmation);
  const openOnTop = useOpenOnTop();
  const presentError = usePresentError();
  const hasLeft = useHasLeft();
  const { showToast } = useProvideToast();

  function showConfirmationDialog() {
    trackShow(Success, AnalyticsElementType.Dialogue);
    trackShow(GotIt);
    openOnTop(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title: formatMessage(messages.successTitle),
        body: formatMessage(messages.successBody),
        affirmText: formatMessage(messages.gotIt),
        onAffirm: () => {
          trackChangePasswordEventClick(GotIt, true);
          closeScreen();
        },
        onReject: () => closeScreen(),
      }),
    );
  }

  const { run: submit, loading: isSaving } = useSingleAction(async () => {
    if (confirmation !== next)
      return mismatch.refuse(confirmation, formatMessage(newPasswordMessages.mismatch));
    try {
      await changePassword({
        variables: { userId: String(user?.id), oldPassword: current, newPassword: next },
      });
    } catch (error) {
      const isWrong = GraphGQLErrorParser(error).code === PASSWORD_ERROR_CODE.INVALID_CURRENT_PASSWORD;
      const message = isWrong ? formatMessage(messages.wrongCurrent) : undefined;
      if (message && !hasLeft()) wrongCurrent.refuse(current, message);
      else presentError({ error, ldException: message ? { message } : undefined });
      trackChangePasswordEventClick(Submit, false);
      return;
    }
    trackChangePasswordEventClick(Submit, true);
    if (hasLeft()) showToast({ title: formatMessage(messages.successTitle) });
    else showConfirmationDialog();
  });

  return {
    submit,
    isSaving,
    currentError: wrongCurrent.refusal,
    confirmationError: mismatch.refusal,
    /** For a new password that was edited: the confirmation may fit now. */
    forgetErrors() {
      wrongCurrent.forgetRefusal();
      mismatch.forgetRefusal();
    },
  };
}
