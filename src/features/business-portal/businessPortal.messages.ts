import { defineMessages } from 'react-intl';

export const businessPortalMessages = defineMessages({
  title: {
    id: 'business-portal.BusinessPortalLandingPageScreen.title',
    defaultMessage: 'Introducing Lindora Business Portal',
    description: 'Heading of the page that tells businesses about the portal',
  },
  subtitle: {
    id: 'business-portal.BusinessPortalLandingPageScreen.subtitle',
    defaultMessage: 'Gain more control over your promotions to boost item visibility',
    description: 'What the portal is for',
  },
  ok: {
    id: 'business-portal.BusinessPortalLandingPageScreen.ok',
    defaultMessage: 'Ok',
    description: 'Button that opens the portal',
  },
});

const description = 'What businesses get from the portal';

export const valuePropositions = Object.values(
  defineMessages({
    handpickItems: {
      id: 'business-portal.BusinessPortalLandingPageScreen.handpickItems',
      defaultMessage: 'Handpick the items you promote',
      description,
    },
    exclusiveCustomers: {
      id: 'business-portal.BusinessPortalLandingPageScreen.exclusiveCustomers',
      defaultMessage: 'Exclusive to business customers',
      description,
    },
    availableOnMobileAndDesktop: {
      id: 'business-portal.BusinessPortalLandingPageScreen.availableOnMobileAndDesktop',
      defaultMessage: 'Available on mobile and desktop',
      description,
    },
  }),
);
