import { defineMessages } from 'react-intl';

export const carBuyerProfileMessages = defineMessages({
  title: {
    id: 'car-buyer-profile.title',
    defaultMessage: 'Contact information',
    description: 'Title of the screen in which buyers of cars say how dealers reach them',
  },
  respondFasterText: {
    id: 'buyerProfile.respondFasterText',
    defaultMessage: 'Our verified dealers are likely to respond faster if you provide contact information.',
    description: 'Why people fill in how dealers reach them',
  },
  name: {
    id: 'buyerProfile.name',
    defaultMessage: 'Name',
    description: 'Field for the name that a car dealer gets',
  },
  phoneNumber: {
    id: 'buyerProfile.phoneNumber',
    defaultMessage: 'Phone number',
    description: 'Field for the number that a car dealer gets',
  },
  email: {
    id: 'buyerProfile.email',
    defaultMessage: 'Email',
    description: 'Field for the address that a car dealer gets',
  },
  sendToDealer: {
    id: 'buyerProfile.sendToDealer',
    defaultMessage: 'Save and send to dealer',
    description: 'Button that saves the fields and gives them to the dealer',
  },
  save: {
    id: 'buyerProfile.save',
    defaultMessage: 'Save',
    description: 'Button that only saves the fields',
  },
  infoSent: {
    id: 'car-buyer-profile.info-sent',
    defaultMessage: 'Sent to the dealer',
    description: 'Appears for a moment after the fields were sent unchanged',
  },
  infoUpdated: {
    id: 'car-buyer-profile.info-updated',
    defaultMessage: 'Saved',
    description: 'Appears for a moment after the fields were saved',
  },
  infoUpdatedAndSent: {
    id: 'car-buyer-profile.info-updated-and-sent',
    defaultMessage: 'Saved and sent to the dealer',
    description: 'Appears for a moment after changed fields were sent',
  },
  emptyName: {
    id: 'common-errors.validation.empty-name',
    defaultMessage: 'Please enter your name',
    description: 'Under an empty field for the name',
  },
  emptyPhone: {
    id: 'common-errors.validation.empty-phone',
    defaultMessage: 'Please enter a phone number or an email',
    description: 'Under an empty field for the phone number',
  },
  emptyEmail: {
    id: 'common-errors.validation.empty-email',
    defaultMessage: 'Please enter an email or a phone number',
    description: 'Under an empty field for the e-mail address',
  },
});
