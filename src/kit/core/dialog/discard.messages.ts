import { defineMessages } from 'react-intl';

export const discardMessages = defineMessages({
  title: {
    id: 'Dialog.discardTitle',
    defaultMessage: 'Discard changes?',
    description: 'Asked before a form with unsaved changes is left',
  },
  discard: {
    id: 'Dialog.discardLabel',
    defaultMessage: 'Discard',
    description: 'Button that gives the changes up',
  },
});
