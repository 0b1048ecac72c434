import { defineMessages } from 'react-intl';

export const purchaseMessages = defineMessages({
  absentTitle: {
    id: 'purchase.absentTitle',
    defaultMessage: 'You can’t buy this here',
    description: 'Title in versions of the app that are connected to no store',
  },
  absent: {
    id: 'purchase.absent',
    defaultMessage: 'This version of the app takes no payments.',
    description: 'In versions of the app that are connected to no store',
  },
  failedTitle: {
    id: 'purchase.failedTitle',
    defaultMessage: 'Your payment didn’t go through',
    description: 'Title when the store of the phone couldn’t take a payment',
  },
  failed: {
    id: 'purchase.failed',
    defaultMessage: 'You haven’t been charged. Please try again.',
    description: 'When the store of the phone couldn’t take a payment',
  },
  ownedTitle: {
    id: 'purchase.ownedTitle',
    defaultMessage: 'You have this already',
    description: 'Title when a subscription was bought on this phone for another account of ours',
  },
  owned: {
    id: 'purchase.owned',
    defaultMessage:
      'It was bought on this phone for another Lindora account. Log in there, or use another account of the store.',
    description: 'When a subscription was bought on this phone for another account of ours',
  },
  pending: {
    id: 'purchase.pending',
    defaultMessage: 'Your payment is pending. You get your purchase once it’s confirmed.',
    description: 'After buying something that the store hasn’t confirmed yet',
  },
  confirmedTitle: {
    id: 'purchase.confirmedTitle',
    defaultMessage: 'Your payment is confirmed',
    description: 'Title once the store has confirmed a payment that was pending',
  },
  confirmed: {
    id: 'purchase.confirmed',
    defaultMessage: 'You have what you paid for. There’s no need to buy it again.',
    description: 'Once the store has confirmed a payment that was pending',
  },
  unknownTitle: {
    id: 'purchase.unknownTitle',
    defaultMessage: 'Your payment isn’t confirmed yet',
    description: 'Title when the connection was lost during a payment, or the store hasn’t confirmed it yet',
  },
  unknown: {
    id: 'purchase.unknown',
    defaultMessage:
      'If it went through, you get your purchase without paying again. Please try again in a moment.',
    description: 'When the connection was lost during a payment, which may have been taken or not',
  },
  refundedTitle: {
    id: 'purchase.refundedTitle',
    defaultMessage: 'You get your money back',
    description: 'Title when something was paid for in vain',
  },
  refunded: {
    id: 'purchase.refunded',
    defaultMessage: 'You have this already, or it can’t be had any more.',
    description:
      'When something was paid for in vain: on another phone as well, or to promote an item that is sold',
  },
});
