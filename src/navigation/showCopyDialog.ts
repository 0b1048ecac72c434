import { formatPhoneNumber } from '@/config/format/phone';
import { translate } from '@/config/texts/translate';
import { logError } from '@/platform/debugLog';
import { clipboard } from '@/platform/other-apps/clipboard';
import { copyDialogMessages as messages } from './copyDialog.messages';
import { LDNavigation } from './LDNavigation';
import { LDNavigableRoute } from './routes/LDNavigableRoute';

/** Shows a phone number or mail address that no app of the device takes, to be copied. */
export function showCopyDialog(kind: 'phoneNumber' | 'emailAddress', address: string) {
  const text = (kind === 'phoneNumber' && formatPhoneNumber(address)) || address;
  LDNavigation.performWhenAvailable(() => {
    LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
      title: translate(messages[kind]),
      body: text,
      affirmText: translate(messages.ok),
      rejectText: translate(messages.copy),
      onReject: () => clipboard.setText(text).catch((error) => logError(error, 'Copying')),
    });
  });
}
