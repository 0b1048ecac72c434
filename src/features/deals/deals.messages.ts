import { defineMessages } from 'react-intl';

export const headerMessages = defineMessages({
  title: {
    id: 'navigation.DealsTabNavigator.title',
    defaultMessage: "Today's deals",
    description: 'Small title of the deals, while the large one is out of sight',
  },
  header: {
    id: 'navigation.DealsBarHeader.header',
    defaultMessage: "Today's deals",
    description: 'Large title of the deals',
  },
  subheader: {
    id: 'navigation.DealsBarHeader.subheader',
    defaultMessage: 'Discover daily ways to save with local deals.',
    description: 'Below the large title of the deals',
  },
  back: {
    id: 'navigation.DealsBarHeader.backButton',
    defaultMessage: 'Back',
    description: 'Name of the button that leaves the deals',
  },
});

export const tabTitles = defineMessages({
  priceDrop: {
    id: 'navigation.DealsTabNavigator.priceDrop',
    defaultMessage: 'Price drops',
    description: 'Tab with things that cost less than before',
  },
  free: {
    id: 'navigation.DealsTabNavigator.free',
    defaultMessage: 'Free',
    description: 'Tab with things that cost nothing',
  },
  goodDeals: {
    id: 'navigation.DealsTabNavigator.goodDeals',
    defaultMessage: 'Good deals',
    description: 'Tab with things that cost less than others of their kind',
  },
});

export const emptyTitles = defineMessages({
  priceDrop: {
    id: 'priceDropDeals.dealsFeedEmptyState.title',
    defaultMessage: 'No price drops found',
    description: 'In place of things that cost less than before',
  },
  free: {
    id: 'freeDeals.dealsFeedEmptyState.title',
    defaultMessage: 'No free items found',
    description: 'In place of things that cost nothing',
  },
  goodDeals: {
    id: 'goodDealsDeals.dealsFeedEmptyState.title',
    defaultMessage: 'No deals found',
    description: 'In place of things that cost less than others of their kind',
  },
});

export const alertMessages = defineMessages({
  comeBack: {
    id: 'deals.dealsFeedEmptyState.subtitle',
    defaultMessage: 'Check back tomorrow for new local deals',
    description: 'Where there are no deals today',
  },
  off: {
    id: 'deals.dealsAlertFeedTile.titleDisabled',
    defaultMessage: 'Get notified when new deals drop',
    description: 'Where there are no deals today, above the button that switches their notifications on',
  },
  on: {
    id: 'deals.dealsAlertFeedTile.titleEnabled',
    defaultMessage: "You'll get notified when new deals drop",
    description: 'Where there are no deals today, above the button that switches their notifications off',
  },
  switchOn: {
    id: 'deals.dealsFeedEmptyState.buttonDisabled',
    defaultMessage: 'Get daily deal notifications',
    description: 'Button that switches the notifications of new deals on',
  },
  switchOff: {
    id: 'deals.dealsFeedEmptyState.buttonEnabled',
    defaultMessage: 'Turn off daily deal notifications',
    description: 'Button that switches the notifications of new deals off',
  },
  set: {
    id: 'deals.dealsAlertToast.set',
    defaultMessage: 'New deal notifications set',
    description: 'The notifications of new deals have been switched on',
  },
  removed: {
    id: 'deals.dealsAlertToast.removed',
    defaultMessage: 'New deal notifications removed',
    description: 'The notifications of new deals have been switched off',
  },
});
