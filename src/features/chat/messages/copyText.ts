import { defineMessage } from 'react-intl';
import { logError } from '@/platform/debugLog';
import { clipboard } from '@/platform/other-apps/clipboard';

export const copyTextMessage = defineMessage({
  id: 'screen.DiscussionReactionModal.copy',
  defaultMessage: 'Copy text',
  description: 'Puts the text of a message on the clipboard',
});

export function copyText(text: string) {
  clipboard.setText(text).catch((error) => logError(error, 'copying a message'));
}
