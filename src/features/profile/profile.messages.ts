import { defineMessage, defineMessages } from 'react-intl';

export const profileMessages = defineMessages({
  title: {
    id: 'public-profile.profile',
    defaultMessage: 'Profile',
    description: 'Title of the page about a person or business',
  },
  missingTitle: {
    id: 'public-profile.missing-title',
    defaultMessage: 'This profile isn’t available',
    description: 'In place of a profile that doesn’t exist or isn’t shown to this person',
  },
  missingText: {
    id: 'public-profile.missing-text',
    defaultMessage: 'The account may have been closed, or the link may be wrong.',
    description: 'Below "This profile isn’t available"',
  },
  removedUserTitle: {
    id: 'public-profile.removed-user-title',
    defaultMessage: 'User account disabled',
    description: 'Title of a notice over the profile of a closed account',
  },
  removedUserMessage: {
    id: 'public-profile.removed-user-message',
    defaultMessage: 'This user account has been disabled.',
    description: 'Notice over the profile of a closed account',
  },
  shareText: {
    id: 'public-profile.share-text',
    defaultMessage: 'Check out this profile on Lindora:',
    description: 'Stands before the link to a profile that is being shared',
  },
  itemsFromThisSeller: {
    id: 'public-profile.items-from-this-seller',
    defaultMessage: 'Items from this seller',
    description: 'Heading above what a person sells',
  },
  noItems: {
    id: 'public-profile.no-items-for-sale',
    defaultMessage: 'No items for sale',
    description: 'In place of the items of somebody who sells nothing',
  },
  noItemsText: {
    id: 'public-profile.currently-this-seller-has-no-items-for-sale-check-back-soon',
    defaultMessage: 'This seller has nothing for sale right now. Check back soon.',
    description: 'Below "No items for sale"',
  },
  certaloMember: {
    id: 'public-profile.certalo',
    defaultMessage: 'Certalo Member',
    description: 'Beside the badge of somebody whose identity has been checked. "Certalo" is a name',
  },
  compliments: {
    id: 'public-profile.compliments',
    defaultMessage: 'Compliments',
    description: 'Heading above what others have praised about a person',
  },
  viewPhoto: {
    id: 'public-profile.view-photo',
    defaultMessage: 'View photo',
    description: 'Says to a screen reader what a press on a person’s picture does',
  },
});

export const joinedMessage = defineMessage<{ date: string }>({
  id: 'public-profile.joined-date',
  defaultMessage: 'Joined {date}',
  description: 'Since which month a person has been a member',
});

export const profileMenuMessage = defineMessage({
  id: 'public-profile.menu',
  defaultMessage: 'Share or report',
  description: 'Names the button with three dots on a profile for screen readers',
});
