import { defineMessages } from 'react-intl';

const description = 'What the premium membership holds, for people who aren’t signed in';

export const benefitMessages = defineMessages({
  earlyAccess: {
    id: 'premium.subscription.earlyAccessTitle',
    defaultMessage: 'Early Access',
    description,
  },
  earlyAccessText: {
    id: 'premium.subscription.earlyAccessSubtitle',
    defaultMessage: 'See items before other buyers',
    description,
  },
  inbox: {
    id: 'premium.subscription.inboxPriorityTitle',
    defaultMessage: 'Inbox priority',
    description,
  },
  inboxText: {
    id: 'premium.subscription.inboxPrioritySubtitle',
    defaultMessage: 'Be seen first and get more responses',
    description,
  },
  badge: {
    id: 'premium.subscription.premiumBadgingTitle',
    defaultMessage: 'Premium badging',
    description,
  },
  badgeText: {
    id: 'premium.subscription.premiumBadgingSubtitle',
    defaultMessage: 'Stand out from the rest',
    description,
  },
  noAds: { id: 'premium.subscription.noAdsTitle', defaultMessage: 'No ads', description },
  noAdsText: {
    id: 'premium.subscription.noAdsSubtitle',
    defaultMessage: 'Just see great deals in your feed',
    description,
  },
});
