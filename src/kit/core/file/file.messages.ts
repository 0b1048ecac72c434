import { defineMessage, defineMessages } from 'react-intl';

export const fileMessages = defineMessages({
  refused: {
    id: 'core.FileSelect.refused',
    defaultMessage: "This file can't be used",
    description: 'Title of the notice that a chosen file is refused',
  },
  otherType: {
    id: 'core.FileSelect.otherType',
    defaultMessage: 'Please choose a file of another kind.',
    description: 'Why a chosen file is refused',
  },
});

export const tooLargeMessage = defineMessage<{ size: number }>({
  id: 'core.FileSelect.tooLarge',
  defaultMessage: 'Please choose a file of at most {size, number} MB.',
  description: 'Why a chosen file is refused',
});
