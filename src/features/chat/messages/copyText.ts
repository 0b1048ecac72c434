import { defineMessage } from 'react-intl';
import { clipboard } from '@/platform/clipboard';
import { logError } from '@/platform/debugLog';

export const copyTextMessage = defineMessage({
  id: 'screen.DiscussionReactionModal.copy',
  defaultMessage: 'Copy text',
  description: 'Puts the text of a message on the clipboard',
});

export function copyText(text: string) {
  clipboard.setText(text).catch((error) => logError(error, 'copying a message'));
}
