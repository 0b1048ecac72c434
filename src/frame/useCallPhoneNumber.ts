import { useIntl } from 'react-intl';
import { formatPhoneNumber } from '@/config/format/phone';
import { OpenURL } from '@/navigation/OpenURL';
import { showCopyDialog } from '@/navigation/showCopyDialog';
import { OS } from '@/platform/device/os';
import { callMessage, callPhoneNumberMessages as messages } from './callPhoneNumber.messages';
import { useActionSheet } from './useActionSheet';

interface CallReports {
  /** Called when the question before a call is shown, the app's or the phone's own. */
  onAsk?: () => void;
  /** Called with the answer to the question before a call, on Android only: iPhones don't tell it. */
  onAnswer?: (isCall: boolean) => void;
  /** Called when the number goes to the phone. */
  onCall?: () => void;
}

/** Calls a number. Android asks first, iPhones do so by themselves; a device without a phone offers to copy it. */
export function useCallPhoneNumber({ onAsk, onAnswer, onCall }: CallReports = {}) {
  const { formatMessage } = useIntl();
  const { show } = useActionSheet();

  const call = (phoneNumber: string) => {
    onCall?.();
    return OpenURL.openDialerForNumer(phoneNumber);
  };

  async function showCallDialog(phoneNumber: string): Promise<void> {
    if (!(await OpenURL.canOpenDialerForNumber(phoneNumber).catch(() => false))) {
      showCopyDialog('phoneNumber', phoneNumber);
    } else if (OS === 'android') {
      const readable = formatPhoneNumber(phoneNumber) || phoneNumber;
      const options = [formatMessage(callMessage, { phoneNumber: readable }), formatMessage(messages.cancel)];
      onAsk?.();
      show({ options, cancelButtonIndex: 1 }, (choice) => {
        onAnswer?.(choice === 0);
        if (choice === 0) call(phoneNumber);
      });
    } else {
      onAsk?.();
      await call(phoneNumber);
    }
  }

  return { showCallDialog };
}
