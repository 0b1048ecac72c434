import { defineMessage, defineMessages } from 'react-intl';

export const pillMessages = defineMessages({
  remove: { id: 'core.Pill.delete', defaultMessage: 'Remove', description: 'Button at the end of a pill' },
});

export const removePillMessage = defineMessage<{ label: string }>({
  id: 'core.Pill.deleteLabel',
  defaultMessage: 'Remove {label}',
  description: 'Screen reader name of the button at the end of a pill',
});
