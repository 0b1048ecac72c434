import { defineMessage, defineMessages } from 'react-intl';

export const headerMessages = defineMessages({
  certaloMember: {
    id: 'public-profile.certalo',
    defaultMessage: 'Certalo Member',
    description: 'Beside the badge of people whose identity has been verified',
  },
  followers: {
    id: 'account.header.followers',
    defaultMessage: '{count, plural, one {Follower} other {Followers}}',
    description: 'After the number of people who follow the signed-in user',
  },
  following: {
    id: 'account.header.following',
    defaultMessage: 'Following',
    description: 'After the number of people whom the signed-in user follows',
  },
});

export const dailyStreakMessage = defineMessage<{ days: number }>({
  id: 'account.header.dailyStreak',
  defaultMessage: '{days, plural, one {# day} other {# days}} in a row on Lindora',
  description: 'Says on how many days without a break the signed-in user has opened the app',
});
