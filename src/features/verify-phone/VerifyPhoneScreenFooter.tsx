import { useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Button } from '@/kit/core/Button';
import { useSubmit } from '@/kit/core/form/useSubmit';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { useAccountVerificationAnalytics } from './useAccountVerificationAnalytics';
import { verifyPhoneMessages as messages } from './verifyPhone.messages';

export function VerifyPhoneScreenFooter() {
  const { formatMessage } = useIntl();
  const { isSubmitting } = useFormikContext();
  const submit = useSubmit<boolean>();
  const { logSendCodeButtonShow, logSendCodeButtonClick } = useAccountVerificationAnalytics();
  useLogOnce(logSendCodeButtonShow);

  return (
    <ScreenFooter gutter>
      <Button
        variant="primary"
        size="large"
        fullWidth
        loading={isSubmitting}
        onClick={async () => logSendCodeButtonClick(await submit())}
      >
        {formatMessage(messages.sendCode)}
      </Button>
    </ScreenFooter>
  );
}
