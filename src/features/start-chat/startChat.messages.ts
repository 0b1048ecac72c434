import { defineMessages } from 'react-intl';

export const startChatMessages = defineMessages({
  title: {
    id: 'navigation.StartChatTabNavigator.title',
    defaultMessage: 'New Chat',
    description: 'Title of the sheet in which people choose with whom to chat',
  },
});

const tab = 'One of the lists in which people find whom to chat with';
const nobody = 'In place of a list of people to chat with';

export const startChatLists = defineMessages({
  recent: {
    id: 'navigation.StartChatTabNavigator.recentUsers',
    defaultMessage: 'Recent',
    description: tab,
  },
  followers: {
    id: 'navigation.StartChatTabNavigator.followersUsers',
    defaultMessage: 'Followers',
    description: tab,
  },
  following: {
    id: 'navigation.StartChatTabNavigator.followingUsers',
    defaultMessage: 'Following',
    description: tab,
  },
  noRecent: {
    id: 'Inbox.StartChat.NoRecentUsers',
    defaultMessage: "You don't have recent interactions with other users",
    description: nobody,
  },
  noFollowers: {
    id: 'Inbox.StartChat.NoContactsTitle',
    defaultMessage: "You don't have any followers",
    description: nobody,
  },
  noFollowing: {
    id: 'Inbox.StartChat.NoFollowingTitle',
    defaultMessage: 'You are not following anyone',
    description: nobody,
  },
});
