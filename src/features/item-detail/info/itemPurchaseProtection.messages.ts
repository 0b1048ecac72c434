import { defineMessages } from 'react-intl';

export const itemPurchaseProtectionMessages = defineMessages({
  title: {
    id: 'listings.ItemPurchaseProtection.consumerTitle',
    defaultMessage: '2-Day Purchase Protection',
    description: 'Buyers of shipped items can return them within two days',
  },
  message: {
    id: 'listings.ItemPurchaseProtection.consumerMessage',
    defaultMessage: 'Items shipped through Lindora come with a 2-day purchase protection.',
    description: 'Explains the purchase protection in one sentence',
  },
  learnMore: {
    id: 'listings.ItemPurchaseProtection.learnMore',
    defaultMessage: 'Learn more',
    description: 'Opens the rules of the purchase protection',
  },
  learnMoreLabel: {
    id: 'listings.ItemPurchaseProtection.learnMoreLabel',
    defaultMessage: 'Learn more about purchase protection',
    description: 'What a screen reader says in place of "Learn more"',
  },
});
