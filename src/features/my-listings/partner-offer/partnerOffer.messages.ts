import { defineMessages } from 'react-intl';

export const partnerOfferMessages = defineMessages({
  yes: {
    id: 'adspostx.yes',
    defaultMessage: 'Yes, please',
    description: 'Takes the offer of a partner, whose own words for it are too long for a button',
  },
  no: {
    id: 'adspostx.no',
    defaultMessage: 'No, thanks',
    description: 'Declines the offer of a partner, whose own words for it are too long for a button',
  },
  offers: {
    id: 'adspostx.offers',
    defaultMessage: 'Offers from our partners',
    description: 'What a screen reader calls the card with offers that is shown after a sale',
  },
});
