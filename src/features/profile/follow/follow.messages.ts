import { defineMessage, defineMessages } from 'react-intl';

export const followMessages = defineMessages({
  follow: {
    id: 'public-profile.follow-user',
    defaultMessage: 'Follow',
    description: 'Label of the button that follows a person',
  },
  following: {
    id: 'public-profile.following-user',
    defaultMessage: 'Following',
    description: 'Label of the button while a person is followed; a press ends it',
  },
  followers: {
    id: 'public-profile.followers',
    defaultMessage: 'Followers',
    description: 'Label of the number and the list of people who follow somebody',
  },
  followed: {
    id: 'public-profile.following',
    defaultMessage: 'Following',
    description: 'Label of the number and the list of people whom somebody follows',
  },
  chat: {
    id: 'publicProfile.chatButton',
    defaultMessage: 'Start a chat',
    description: 'Label of the button on a profile that writes to the person',
  },
  unblock: {
    id: 'public-profile.unblock',
    defaultMessage: 'Unblock',
    description: 'Label of the button that lets a blocked person write again',
  },
  unblockTitle: {
    id: 'public-profile.unblock-profile-dialog-title',
    defaultMessage: 'Unblock this user?',
    description: 'Question before a person is unblocked',
  },
  unblockText: {
    id: 'public-profile.unblock-profile-dialog-description',
    defaultMessage: 'You’ll be able to send each other messages and offers again.',
    description: 'What happens when a person is unblocked',
  },
  unblockStoreTitle: {
    id: 'public-profile.unblock-dialog-title',
    defaultMessage: 'Unblock this store?',
    description: 'Question before the owner of a store is unblocked',
  },
  followedListings: {
    id: 'public-profile.followed-listings',
    defaultMessage: 'See what they’re selling',
    description: 'Row above the people whom one follows; opens a feed with the listings of all of them',
  },
  facebookTitle: {
    id: 'public-profile.follow-facebook-title',
    defaultMessage: 'Connect Facebook',
    description: 'Title of the offer to connect a Facebook account',
  },
  facebookSubtitle: {
    id: 'public-profile.follow-facebook-subtitle',
    defaultMessage: 'It shows others that you’re you.',
    description: 'Below "Connect Facebook": what it is good for',
  },
  facebookButton: {
    id: 'public-profile.follow-facebook-button',
    defaultMessage: 'Connect',
    description: 'Button that connects a Facebook account',
  },
  noFollowersMe: {
    id: 'public-profile.follower-empty-title-me',
    defaultMessage: 'No followers yet',
    description: 'In place of the list of one’s own followers',
  },
  noFollowersMeText: {
    id: 'public-profile.follower-empty-subtitle-me',
    defaultMessage: 'People who follow you see what you post first.',
    description: 'Below "No followers yet", to the person who has none',
  },
  noFollowingMe: {
    id: 'public-profile.following-empty-title-me',
    defaultMessage: 'You’re not following anyone yet',
    description: 'In place of the list of people whom one follows',
  },
  noFollowingMeText: {
    id: 'public-profile.following-empty-subtitle-me',
    defaultMessage: 'Follow sellers you like to see what they post first.',
    description: 'Below "You’re not following anyone yet"',
  },
  noFollowersOther: {
    id: 'public-profile.follower-empty-title-other',
    defaultMessage: 'No followers yet',
    description: 'In place of the list of somebody else’s followers',
  },
  noFollowingOther: {
    id: 'public-profile.following-empty-title-other',
    defaultMessage: 'Not following anyone yet',
    description: 'In place of the list of people whom somebody else follows',
  },
});

export const unblockStoreText = defineMessage<{ username: string }>({
  id: 'public-profile.unblock-dialog-description',
  defaultMessage: 'You and {username} will be able to send each other messages and offers again.',
  description: 'What happens when the owner of a store is unblocked',
});

export const noFollowersOtherText = defineMessage<{ name: string }>({
  id: 'public-profile.follower-empty-subtitle-other',
  defaultMessage: 'Be the first to follow {name}.',
  description: 'Below "No followers yet", to others',
});

export const noFollowingOtherText = defineMessage<{ name: string }>({
  id: 'public-profile.following-empty-subtitle-other',
  defaultMessage: 'People whom {name} follows will appear here.',
  description: 'Below "Not following anyone yet", to others',
});
