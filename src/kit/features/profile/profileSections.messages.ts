import { defineMessages } from 'react-intl';

export const complimentMessages = defineMessages({
  header: {
    id: 'profile.ProfileCompliments.header',
    defaultMessage: 'Compliments',
    description: 'Above what others have praised',
  },
  compliment: {
    id: 'profile.ProfileCompliments.compliment',
    defaultMessage: 'compliment,',
    description: 'What a screen reader says after a count of one and what was praised',
  },
  compliments: {
    id: 'profile.ProfileCompliments.compliments',
    defaultMessage: 'compliments',
    description: 'What a screen reader says after a higher count and what was praised',
  },
});

export const aboutMessages = defineMessages({
  about: {
    id: 'profile.ProfileAboutSection.about',
    defaultMessage: 'About',
    description: 'Above the place of a person and how many follow them',
  },
  follower: {
    id: 'profile.ProfileAboutSection.follower',
    defaultMessage: 'follower',
    description: 'After a count of one',
  },
  followers: {
    id: 'profile.ProfileAboutSection.followers',
    defaultMessage: 'followers',
    description: 'After any other count',
  },
  following: {
    id: 'profile.ProfileAboutSection.following',
    defaultMessage: 'following',
    description: 'After the number of people whom somebody follows',
  },
  location: {
    id: 'profile.ProfileAboutSection.location',
    defaultMessage: 'Located at',
    description: 'Name of the pin before a place',
  },
  friends: {
    id: 'profile.ProfileAboutSection.friends',
    defaultMessage: 'Friends',
    description: 'Name of the icon before the numbers of followers',
  },
});

export const sellingItemsMessages = defineMessages({
  title: {
    id: 'profile.ProfileEmptyItems.title',
    defaultMessage: 'Items from this seller',
    description: 'Above the items that a person sells',
  },
  emptyTitle: {
    id: 'profile.ProfileEmptyItems.emptyStateTitle',
    defaultMessage: 'No items for sale',
    description: 'In place of the items of a person who sells none',
  },
  emptyDescription: {
    id: 'profile.ProfileEmptyItems.emptyStateDescription',
    defaultMessage: 'Currently, this seller has no items for sale. Check back soon.',
    description: 'In place of the items of a person who sells none',
  },
});
