import { useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Button } from '@/kit/core/Button';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { useAccountVerificationAnalytics } from './useAccountVerificationAnalytics';
import { verifyPhoneMessages as messages } from './verifyPhone.messages';

export function VerifyPhoneScreenFooter() {
  const { formatMessage } = useIntl();
  const { isSubmitting, submitForm } = useFormikContext();
  const { logSendCodeButtonShow, logSendCodeButtonClick } = useAccountVerificationAnalytics();
  useLogOnce(logSendCodeButtonShow);
  // Resolves with what the form's own handler answers, or with nothing if the number was never sent.
  const submit: () => Promise<boolean | undefined> = submitForm;
  const { run: send } = useSingleAction(async () => logSendCodeButtonClick(await submit()));

  return (
    <ScreenFooter gutter>
      <Button variant="primary" size="large" fullWidth loading={isSubmitting} onClick={() => send()}>
        {formatMessage(messages.sendCode)}
      </Button>
    </ScreenFooter>
  );
}
