import { defineMessages } from 'react-intl';

export const timeToShipMessages = defineMessages({
  screenTitle: {
    id: 'shipping-time-to-ship-screen.screen-title',
    defaultMessage: 'Sold',
    description: 'Title of the page that tells a seller how to send what was just sold',
  },
  title: {
    id: 'shipping-time-to-ship-screen.title',
    defaultMessage: 'Time to ship',
    description: 'Heading below the picture of a parcel',
  },
  sectionOne: {
    id: 'shipping-time-to-ship-screen.section-one',
    defaultMessage: 'We’re sending a prepaid label to',
    description: 'The seller’s email address stands below',
  },
  sectionTwo: {
    id: 'shipping-time-to-ship-screen.section-two',
    defaultMessage: 'What to do now',
    description: 'Stands above three steps',
  },
  stepOne: {
    id: 'shipping-time-to-ship-screen.step-one',
    defaultMessage: '1. Pack the item well.',
    description: 'First of three steps',
  },
  stepTwo: {
    id: 'shipping-time-to-ship-screen.step-two',
    defaultMessage: '2. Print the label and put it on the parcel.',
    description: 'Second of three steps',
  },
  stepThree: {
    id: 'shipping-time-to-ship-screen.step-three',
    defaultMessage: '3. Take it to the post office within three days.',
    description: 'Last of three steps',
  },
});
