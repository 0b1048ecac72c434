import { defineMessages } from 'react-intl';

const title = 'Heading of the card with listings that could do better';
const subtitle = 'Why a seller should do it';
const upSell = 'What a seller gains by it, in a few words';

export const cardTexts = defineMessages({
  addBrandTitle: { id: 'insights.addBrand.title', defaultMessage: 'Add brand', description: title },
  addBrandSubtitle: {
    id: 'insights.addBrand.subtitle',
    defaultMessage: 'Listings with a brand are more discoverable and get up to 4 times more offers.',
    description: subtitle,
  },
  addBrandUpSell: {
    id: 'insights.addBrand.upSell',
    defaultMessage: 'Get up to 4x more offers',
    description: upSell,
  },
  addImagesTitle: { id: 'insights.addImages.title', defaultMessage: 'Add images', description: title },
  addImagesSubtitle: {
    id: 'insights.addImages.subtitle',
    defaultMessage: 'Listings with 5+ images get up to 1.5x more messages.',
    description: subtitle,
  },
  addImagesUpSell: {
    id: 'insights.addImages.upSell',
    defaultMessage: 'Get up to 1.5x more messages',
    description: upSell,
  },
  promoteTitle: { id: 'insights.promote.title', defaultMessage: 'Promote', description: title },
  promoteSubtitle: {
    id: 'insights.promote.subtitle',
    defaultMessage:
      "Pay to promote these listings to the top of the feed and they'll be 2x as likely to sell.",
    description: subtitle,
  },
  promoteUpSell: { id: 'insights.promote.upSell', defaultMessage: 'Sell 2x faster', description: upSell },
});
