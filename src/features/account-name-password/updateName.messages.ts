import { defineMessages } from 'react-intl';

export const updateNameMessages = defineMessages({
  title: {
    id: 'account-stack.update-name.title',
    defaultMessage: 'Change name',
    description: 'Title of the screen',
  },
  name: {
    id: 'account-stack.update-name.name',
    defaultMessage: 'First name',
    description: 'Label of the field',
  },
});
