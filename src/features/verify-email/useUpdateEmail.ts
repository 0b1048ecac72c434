import { AuthScreenContext } from '@/analytics/auth/authNames';
import { translate } from '@/config/texts/translate';
import { AUTH_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import type { LDException } from '@/data/errors/LDException';
import { useAccountVerificationData } from '@/domain/account/useAccountVerificationData';
import { useAccountVerificationNavigation } from '@/domain/account/useAccountVerificationNavigation';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { usePresentError } from '@/frame/usePresentError';
import { useChangeEmailMutation } from '@/graphql/generated/account-details';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { AccountChallenge } from '@/navigation/routes/accountChallenge';
import { LDNavigableRoute, type VerifyEmailParams } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useHasLeft } from '@/navigation/useHasLeft';
import { useConfirmationDialog } from './useConfirmationDialog';
import { verifyEmailMessages as messages } from './verifyEmail.messages';

/** Asks for the mail with the link, and goes on with whatever the server demands first. */
export function useUpdateEmail({ verified, onComplete }: VerifyEmailParams) {
  const { user } = useCurrentUser();
  const { isAccountVerificationComplete } = useAccountVerificationData();
  const { navigateToAccountVerificationStatus } = useAccountVerificationNavigation();
  const [changeEmail] = useChangeEmailMutation();
  const showConfirmationDialog = useConfirmationDialog(onComplete);
  const closeScreen = useCloseScreen();
  const hasLeft = useHasLeft();
  const presentError = usePresentError();

  async function handleRequestingVerificationEmail(email: string) {
    await changeEmail({ variables: { userId: String(user?.id), email } });
    if (hasLeft()) return;
    // The status would call the old address verified, while the new one still waits for its link.
    if (verified || isAccountVerificationComplete) return showConfirmationDialog();
    closeScreen(() =>
      navigateToAccountVerificationStatus({ verificationType: { type: 'email', status: 'pending' } }),
    );
  }

  const { run: verifyCurrentEmail, loading: isVerifying } = useSingleAction(async () => {
    try {
      await handleRequestingVerificationEmail(user?.account?.email ?? '');
    } catch (error) {
      if (!hasLeft()) presentError({ error });
    }
  });

  function askForCode(email: string) {
    const challenge: AccountChallenge = {
      mfaRequiredTask: (header) =>
        changeEmail({
          variables: { userId: header.userId ?? '', email, multifactorHeaderInfo: header },
        }),
      onCompleted: showConfirmationDialog,
      context: AuthScreenContext.EmailUpdate,
    };
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.OTPChallenge, challenge),
    );
  }

  const offerToVerifyFirst = ({ title, message }: LDException) =>
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title: title || translate(messages.cannotChangeEmailTitle),
        body: message || translate(messages.cannotChangeEmailBody),
        affirmText: translate(messages.cannotChangeEmailAffirm),
        rejectText: translate(messages.cannotChangeEmailReject),
        onAffirm: verifyCurrentEmail,
      }),
    );

  const { run: updateEmail, loading: isSending } = useSingleAction(async (email: string) => {
    try {
      await handleRequestingVerificationEmail(email);
    } catch (error) {
      if (hasLeft()) return;
      const refusal = GraphGQLErrorParser(error);
      if (refusal.code === AUTH_ERROR_CODE.OTP_CHALLENGE) askForCode(email);
      else if (refusal.code === AUTH_ERROR_CODE.CHANGE_EMAIL_DISALLOWED) offerToVerifyFirst(refusal);
      else presentError({ error });
    }
  });

  return { updateEmail, isSending: isSending || isVerifying };
}
