import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ErrorDialog } from '@/kit/core/dialog/ErrorDialog';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { useScreenParams } from '@/navigation/useScreenParams';
import { EnterCodeScreenContent } from './EnterCodeScreenContent';
import { EnterCodeScreenFooter } from './EnterCodeScreenFooter';
import { EnterCodeScreenHeader } from './EnterCodeScreenHeader';
import { type SentCode, useVerifyCode } from './useVerifyCode';

/** Takes the code that was sent to a phone number. It always lies on the screen that asks for the number. */
export function EnterCodeScreen() {
  const sent = useScreenParams(AccountVerificationRoute.EnterCode, 'referenceId', 'phoneNumber');
  useScreenEvents(AccountVerificationRoute.EnterCode);
  return (
    <Screen name={AccountVerificationRoute.EnterCode} testId="EnterCodeScreen">
      <EnterCodeScreenHeader testId="EnterCodeScreenHeader" />
      {sent && <EnterCode {...sent} />}
    </Screen>
  );
}

function EnterCode(sent: SentCode) {
  const verification = useVerifyCode(sent);
  const { error, forgetError } = verification;
  return (
    <>
      <EnterCodeScreenContent
        phoneNumber={sent.phoneNumber}
        verification={verification}
        testId="EnterCodeScreenContainer"
      />
      <EnterCodeScreenFooter verification={verification} testId="EnterCodeScreenFooter" />
      <ErrorDialog
        open={Boolean(error)}
        state={{ error }}
        onClose={forgetError}
        testId="EnterCodeScreenErrorDialog"
      />
    </>
  );
}
