import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const sellerTutorialMessages = defineMessages({
  title: {
    id: 'onboarding.FirstTimeSellerScreen.title',
    defaultMessage: 'Start selling on Lindora in seconds',
    description: 'Heading of the page that invites people to sell',
  },
  getStarted: {
    id: 'onboarding.FirstTimeSellerScreen.getStarted',
    defaultMessage: 'Get started',
    description: 'Button that leads to the first listing',
  },
  recentlySold: {
    id: 'onboarding.SellerTutorialNearbySoldListingsGrid.recentlySold',
    defaultMessage: 'Recently sold near you',
    description: 'Above pictures of things that others have sold',
  },
  recentlySaved: {
    id: 'onboarding.SellerTutorialNearbySoldListingsGrid.recentlySaved',
    defaultMessage: 'Recently saved near you',
    description: 'Above pictures of things that others have put aside',
  },
  searches: {
    id: 'onboarding.SellerTutorialNearbySearches.title',
    defaultMessage: 'Top searches near you',
    description: 'Above what others have searched for',
  },
  viewMore: {
    id: 'onboarding.SellerTutorialListingGrid.viewMore',
    defaultMessage: 'View more',
    description: 'Button that shows more pictures',
  },
  viewLess: {
    id: 'onboarding.SellerTutorialListingGrid.viewLess',
    defaultMessage: 'View less',
    description: 'Button that hides the pictures again that "View more" has shown',
  },
  howToSell: {
    id: 'onboarding.SellerTutorialHelpArticles.howToSell',
    defaultMessage: 'How to sell on Lindora',
    description: 'Above links to articles of the help centre',
  },
  viewAllArticles: {
    id: 'onboarding.FirstTimeSellerScreen.viewAllArticles',
    defaultMessage: 'View all articles',
    description: 'Button that opens the help centre',
  },
});

export const sellerTutorialDescription = defineMessage<{ strong: MessageTag }>({
  id: 'onboarding.FirstTimeSellerScreen.description',
  defaultMessage: 'Simply create your account, add your listing details, and post for <strong>FREE</strong>.',
  description: 'Below the heading, for people without an account',
});
