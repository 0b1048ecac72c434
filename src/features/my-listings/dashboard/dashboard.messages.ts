import { defineMessage, defineMessages } from 'react-intl';

export const dashboardMessages = defineMessages({
  title: {
    id: 'my-offers.item-dashboard.title',
    defaultMessage: 'Your listing',
    description: 'Heading of the page on which sellers manage one listing',
  },
  editPost: {
    id: 'my-offers.item-dashboard.edit-post',
    defaultMessage: 'Edit post',
    description: 'Button that lets sellers change what a listing says',
  },
  promoBannerTitle: {
    id: 'my-offers.item-dashboard.promo-banner-title',
    defaultMessage: 'Promote your item',
    description: 'Invites sellers to have a listing shown to more people',
  },
  itemPerformance: {
    id: 'my-offers.item-dashboard.item-performance',
    defaultMessage: 'Item performance',
    description: 'Row that leads to how a listing has done',
  },
  more: {
    id: 'my-offers.item-dashboard.more',
    defaultMessage: 'More actions',
    description: 'Name of the button that offers to share, archive or sell again',
  },
  sellAnother: {
    id: 'my-offers.sell-another',
    defaultMessage: 'Sell another',
    description: 'Choice that begins a post like this one',
  },
  share: { id: 'my-offers.share', defaultMessage: 'Share', description: 'Choice that shares a listing' },
  archive: {
    id: 'my-offers.archive',
    defaultMessage: 'Archive',
    description: 'Choice that takes a listing off the market',
  },
  markSoldTitle: {
    id: 'my-offers.mark-sold-dialog.title',
    defaultMessage: 'Mark as sold?',
    description: 'Question before a listing is marked as sold',
  },
  markSoldBody: {
    id: 'my-offers.mark-sold-dialog.body',
    defaultMessage: "This can't be undone. Only do this if you've actually sold the item.",
    description: 'Explains the question before a listing is marked as sold',
  },
  markSold: {
    id: 'my-offers.mark-sold',
    defaultMessage: 'Mark sold',
    description: 'Button that marks a listing as sold',
  },
  noMessages: {
    id: 'my-offers.item-dashboard.no-messages',
    defaultMessage: 'Nobody has written about this item yet',
    description: 'Stands on the page of a listing in place of its conversations',
  },
});

export const unreadMessage = defineMessage<{ name: string }>({
  id: 'my-offers.item-dashboard.unread',
  defaultMessage: 'Unread, {name}',
  description: 'What a screen reader says of a conversation with something new in it',
});
