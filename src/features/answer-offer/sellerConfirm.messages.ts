import { defineMessages } from 'react-intl';

export const sellerConfirmMessages = defineMessages({
  title: {
    id: 'shipping.acceptDeclineOfferScreen.sellerConfirm.title',
    defaultMessage: 'Confirm the sale',
    description: 'Title of the page on which a seller takes an offer for a shipped item',
  },
  returnAddress: {
    id: 'shipping.acceptDeclineOfferScreen.sellerConfirm.returnAddress',
    defaultMessage: 'Return address',
    description: 'Stands above the address from which a parcel is sent',
  },
  phoneNumberLabel: {
    id: 'shipping.acceptDeclineOfferScreen.sellerConfirm.phoneNumberLabel',
    defaultMessage: 'Phone number',
    description: 'Names the field for the phone number of somebody who sends a parcel',
  },
  phoneNumberTooltip: {
    id: 'shipping.acceptDeclineOfferScreen.sellerConfirm.phoneNumberTooltip',
    defaultMessage:
      'Lindora is required to provide this information to the United States Postal Service in order to ship your item',
    description: 'Says why the phone number is needed',
  },
  phoneNumberRequiredError: {
    id: 'shipping.acceptDeclineOfferScreen.sellerConfirm.phoneNumberRequiredError',
    defaultMessage: 'Phone number is required',
    description: 'Below the field for the phone number when it isn’t a whole one',
  },
  phoneNumberHint: {
    id: 'shipping.acceptDeclineOfferScreen.sellerConfirm.phoneNumberHint',
    defaultMessage: '(555) 555-5555',
    description: 'Stands in the empty field for the phone number',
  },
  confirm: {
    id: 'shipping.acceptDeclineOfferScreen.sellerConfirm.confirm',
    defaultMessage: 'Sell for this price',
    description: 'Takes an offer for a shipped item, which can’t be undone',
  },
});
