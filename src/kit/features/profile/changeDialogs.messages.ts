import { defineMessage, defineMessages, type MessageValue } from 'react-intl';

export const changeEmailMessages = defineMessages({
  changeTitle: {
    id: 'profile.ChangeEmailDialog.title',
    defaultMessage: 'Enter Email',
    description: 'Title of the dialog for another email address',
  },
  verifyTitle: {
    id: 'profile.VerifyEmailDialog.title',
    defaultMessage: 'Verify Email',
    description: 'Title of the dialog that sends a confirmation link',
  },
  description: {
    id: 'profile.VerifyEmailDialog.description',
    defaultMessage: 'We will send you a confirmation link to your email account.',
    description: 'Above the address that the link goes to',
  },
  label: {
    id: 'profile.ChangeEmailDialog.emailFieldLabel',
    defaultMessage: 'Email address',
    description: 'Label of a field',
  },
  save: {
    id: 'profile.ChangeEmailDialog.saveButton',
    defaultMessage: 'Save',
    description: 'Saves another email address',
  },
  send: {
    id: 'profile.VerifyEmailDialog.saveButton',
    defaultMessage: 'Send confirmation',
    description: 'Sends the confirmation link',
  },
});

export const changeNameMessages = defineMessages({
  title: {
    id: 'profile.ChangeNameDialog.title',
    defaultMessage: 'Enter Name',
    description: 'Title of the dialog for another name',
  },
  label: {
    id: 'profile.ChangeNameDialog.nameFieldLabel',
    defaultMessage: 'Name',
    description: 'Label of a field',
  },
  save: {
    id: 'profile.ChangeNameDialog.saveButton',
    defaultMessage: 'Save',
    description: 'Saves another name',
  },
});

export const changePhoneMessages = defineMessages({
  title: {
    id: 'profile.ChangePhoneDialog.title',
    defaultMessage: 'Enter Phone Number',
    description: 'Title of the dialog for another phone number',
  },
  label: {
    id: 'profile.ChangePhoneDialog.label',
    defaultMessage: 'Phone number',
    description: 'Label of a field',
  },
  save: {
    id: 'profile.ChangePhoneDialog.saveButton',
    defaultMessage: 'Save',
    description: 'Saves another phone number',
  },
});

export const changeFailedMessage = defineMessage({
  id: 'profile.ChangeNameDialog.genericErrorMessage',
  defaultMessage: 'Something went wrong. Please try again later.',
  description: 'Under a field whose new value could not be saved',
});

export const emailHelpMessage = defineMessage<{ icon: MessageValue }>({
  id: 'profile.ChangeEmailDialog.helpText',
  defaultMessage: '{icon} Editing will require verification',
  description: 'Below the field for another email address, behind a lock',
});

export const phoneHelpMessage = defineMessage<{ icon: MessageValue }>({
  id: 'profile.ChangePhoneDialog.helpText',
  defaultMessage: '{icon} Editing will require verification',
  description: 'Below the field for another phone number, behind a lock',
});
