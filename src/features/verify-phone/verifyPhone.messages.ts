import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const verifyPhoneMessages = defineMessages({
  title: {
    id: 'account.verifyPhone.title',
    defaultMessage: 'Verify your phone',
    description: 'Heading of the screen on which the phone number is typed',
  },
  changeTitle: {
    id: 'account.verifyPhone.changeTitle',
    defaultMessage: 'Change your phone number',
    description: 'Heading of the same screen for people who have a verified number',
  },
  newPhoneNumber: {
    id: 'account.verifyPhone.newPhoneNumberLabel',
    defaultMessage: 'New phone number',
    description: 'Label of the field for people who have a verified number',
  },
  phoneNumber: {
    id: 'account.verifyPhone.phoneNumberLabel',
    defaultMessage: 'Phone number',
    description: 'Label of the field',
  },
  help: {
    id: 'account.verifyPhone.phoneNumberHelpText',
    defaultMessage: 'Your number will only be used to confirm your phone. Message and data rates may apply.',
    description: 'Stands below the field',
  },
  sendCode: {
    id: 'account.verifyPhone.sendCode',
    defaultMessage: 'Send code',
    description: 'Button that sends a code to the number',
  },
  required: {
    id: 'account.verifyPhone.phoneNumberRequired',
    defaultMessage: 'Phone number is required',
    description: 'Below the empty field',
  },
  invalid: {
    id: 'account.verifyPhone.enterValidPhoneNumber',
    defaultMessage: 'Please provide a valid phone number',
    description: 'Below the field, when no code can be sent to the number',
  },
  alreadyVerified: {
    id: 'account.verifyPhone.phoneNumberIsAlreadyVerified',
    defaultMessage: 'This phone number is already verified',
    description: 'Below the field, when the number is the one in the profile',
  },
});

export const verifyPhoneText = defineMessage<{ link: MessageTag }>({
  id: 'account.verifyPhone.description',
  defaultMessage: 'Enter your phone number below and verify in two easy steps. <link>Learn more</link>',
  description: 'Stands below the heading; the link opens an article of the help centre',
});
