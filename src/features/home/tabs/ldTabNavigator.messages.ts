import { defineMessage, defineMessages } from 'react-intl';

export const ldTabNavigatorMessages = defineMessages({
  home: {
    id: 'ldTabNavigator.home',
    defaultMessage: 'Home',
    description: 'Tab with the listings around and the search',
  },
  inbox: {
    id: 'ldTabNavigator.inbox',
    defaultMessage: 'Inbox',
    description: 'Tab with the messages and notifications',
  },
  post: {
    id: 'ldTabNavigator.post',
    defaultMessage: 'Post',
    description: 'Tab that begins a new listing',
  },
  listings: {
    id: 'ldTabNavigator.listings',
    defaultMessage: 'Listings',
    description: 'Tab with what the person sells',
  },
  account: {
    id: 'ldTabNavigator.account',
    defaultMessage: 'Account',
    description: 'Tab that opens profile and settings',
  },
});

export const tabHintMessage = defineMessage<{ screen: string }>({
  id: 'LDTabBarButton.accessibilityHint',
  defaultMessage: 'Navigates to the {screen} screen',
  description: 'What a tab does, for screen readers; screen is the name of the tab',
});

export const unreadTabMessage = defineMessage<{ label: string; count: number }>({
  id: 'LDTabBarButton.unread',
  defaultMessage: '{label}, {count} unread',
  description:
    'Name of a tab whose badge counts something, for screen readers; label is the tab’s usual name',
});
