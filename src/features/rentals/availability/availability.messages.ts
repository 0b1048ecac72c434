import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const checkAvailabilityFormMessages = defineMessages({
  contactInfoDisclaimer: {
    id: 'rentals.CheckAvailabilityForm.contactInfoDisclaimer',
    defaultMessage: 'Your contact information will be sent directly to a leasing agent.',
    description: 'Above the fields of a request to whoever lets a home',
  },
  firstNameInput: {
    id: 'rentals.CheckAvailabilityForm.firstNameInput',
    defaultMessage: 'First name',
    description: 'Label of a field',
  },
  lastNameInput: {
    id: 'rentals.CheckAvailabilityForm.lastNameInput',
    defaultMessage: 'Last name',
    description: 'Label of a field',
  },
  emailInput: {
    id: 'rentals.CheckAvailabilityForm.emailInput',
    defaultMessage: 'Email',
    description: 'Label of a field',
  },
  emailPlaceholder: {
    id: 'rentals.CheckAvailabilityForm.emailPlaceholder',
    defaultMessage: 'name@example.com',
    description: 'Shows in the empty field how an e-mail address looks',
  },
  messageInput: {
    id: 'rentals.CheckAvailabilityForm.messageInput',
    defaultMessage: 'Message (optional)',
    description: 'Label of a field',
  },
  contactAgentButton: {
    id: 'rentals.CheckAvailabilityForm.contactAgentButton',
    defaultMessage: 'Contact agent',
    description: 'Title and button of a request to whoever lets a home',
  },
  defaultMessage: {
    id: 'CheckAvailabilityFormFooter.defaultMessage',
    defaultMessage:
      'I am interested in this apartment listing. Could you please confirm its availability and provide more details? Thank you!',
    description:
      'Stands in the message to a leasing agent until somebody writes another; 200 characters at most',
  },
  termsOfService: {
    id: 'CheckAvailabilityFormFooter.termsOfService',
    defaultMessage: 'Terms of Service',
    description: 'Title of the page with the terms',
  },
  privacyPolicy: {
    id: 'CheckAvailabilityFormFooter.privacyPolicy',
    defaultMessage: 'Privacy Policy',
    description: 'Title of the page about privacy',
  },
  okButton: {
    id: 'CheckAvailabilityFormSuccessDialog.ok',
    defaultMessage: 'OK',
    description: 'Closes the sheet once the request is sent',
  },
  success: {
    id: 'CheckAvailabilityFormSuccessDialog.success',
    defaultMessage: 'Success',
    description: 'Title once the request to a leasing agent is sent',
  },
  successInformation: {
    id: 'CheckAvailabilityFormSuccessDialog.successInformation',
    defaultMessage:
      'Your information was submitted. You will be contacted shortly. Good luck on your apartment search!',
    description: 'Below "Success"',
  },
});

export const disclaimerMessage = defineMessage<{ linkTerms: MessageTag; linkPrivacy: MessageTag }>({
  id: 'CheckAvailabilityFormFooter.disclaimer',
  defaultMessage:
    'By submitting this form, you agree to Lindora’s\u00a0<linkTerms>Terms of Service</linkTerms>\u00a0and acknowledge our\u00a0<linkPrivacy>Privacy Policy</linkPrivacy>.',
  description: 'Below the button that writes to a leasing agent',
});
