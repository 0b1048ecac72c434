import { useIntl } from 'react-intl';
import { useActionSheet } from '@/frame/useActionSheet';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { enterCodeMessages as messages } from './enterCode.messages';

interface OTPMenu {
  onResend: () => void;
  onHelp: () => void;
}

/** The list of what to do without a code. */
export function useOTPMenu() {
  const { formatMessage } = useIntl();
  const { show } = useActionSheet();
  const options = [messages.resendCode, messages.helpPage, commonActions.cancel].map((label) =>
    formatMessage(label),
  );
  return {
    showOTPMenu: ({ onResend, onHelp }: OTPMenu) =>
      show({ options, cancelButtonIndex: 2 }, (index) => [onResend, onHelp][index]?.()),
  };
}
