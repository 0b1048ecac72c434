import { defineMessage, defineMessages } from 'react-intl';

export const formMessages = defineMessages({
  error: { id: 'core.FormField.error', defaultMessage: 'Error', description: 'Prepend for actual error' },
  helpInfo: {
    id: 'core.FormLabel.helpInfo',
    defaultMessage: 'Activate for More information about this field',
    description: 'Name of the help button beside a label',
  },
  toggletipHelp: {
    id: 'core.FormLabel.toggletipHelp',
    defaultMessage: 'Activating the button will toggle the tooltip open and shut',
    description: 'Describes the help button beside a label',
  },
  optional: {
    id: 'core.ModalFormField.optional',
    defaultMessage: '(optional)',
    description: 'After the label of a field that may stay empty',
  },
  show: { id: 'core.PasswordField.show', defaultMessage: 'Show', description: 'Makes the password readable' },
  hide: { id: 'core.PasswordField.hide', defaultMessage: 'Hide', description: 'Hides the password again' },
  showPassword: {
    id: 'core.PasswordField.a11yShow',
    defaultMessage: 'Show password',
    description: 'Spoken name of the button that makes the password readable',
  },
  hidePassword: {
    id: 'core.PasswordField.a11yHide',
    defaultMessage: 'Hide password',
    description: 'Spoken name of the button that hides the password again',
  },
});

export const charCounterMessage = defineMessage<{ currLength: number; maxLength: number }>({
  id: 'core.TextField.a11yCharCounter',
  defaultMessage: '{currLength} characters used out of {maxLength}',
  description: 'Spoken when a field with a character limit is left',
});
