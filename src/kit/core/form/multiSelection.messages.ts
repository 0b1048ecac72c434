import { defineMessage, defineMessages } from 'react-intl';

export const multiSelectionMessages = defineMessages({
  add: {
    id: 'core.ModalFormFieldMultiSelection.add',
    defaultMessage: 'Add',
    description: 'Button that takes over what is ticked in a list',
  },
  dialogDescription: {
    id: 'core.ModalFormFieldMultiSelection.dialogDescription',
    defaultMessage: 'You have unsaved changes.',
    description: 'Asked before a list with other ticks than before is closed',
  },
});

export const tooFewMessage = defineMessage<{ selectionMinLimit: number }>({
  id: 'core.ModalFormFieldMultiSelection.minLimitErrorText',
  defaultMessage: 'Please select at least {selectionMinLimit, plural, one {# option} other {# options}}',
  description: 'Shown when too little is ticked in a list',
});

export const mostMessage = defineMessage<{ selectionMaxLimit: number }>({
  id: 'core.ModalFormFieldMultiSelection.maxLimitHintText',
  defaultMessage: 'Select up to {selectionMaxLimit, plural, one {# option} other {# options}}',
  description: 'Says how much can be ticked in a list',
});

export const plusMoreMessage = defineMessage<{ remainingOptions: number }>({
  id: 'core.ModalFormFieldMultiSelection.plusMore',
  defaultMessage: ' + {remainingOptions} more',
  description: 'Stands after the first of several chosen options',
});
