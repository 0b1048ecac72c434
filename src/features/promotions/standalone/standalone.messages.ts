import { defineMessage, type MessageTag } from 'react-intl';
import { PromotedProductsRoute } from '@/navigation/routes/selling';

const id = PromotedProductsRoute.SellMoreSellFaster;

export const standaloneMessages = {
  freeTrialPill: defineMessage({
    id: `${id}.freeTrialPill`,
    defaultMessage: 'FREE 3-day trial*',
    description: 'Above a subscription that can be tried for nothing',
  }),
  terms: defineMessage<{ linkTerms: MessageTag; linkPrivacy: MessageTag }>({
    id: `${id}.terms`,
    defaultMessage:
      "Results may vary depending on when the item was posted. Automatically renews. Cancel anytime. By purchasing the Vantaro Subscription you agree to the <linkTerms>Lindora''s Terms</linkTerms> and <linkPrivacy>Privacy Policy</linkPrivacy>.",
    description: 'Below the button that buys the subscription that promotes listings',
  }),
  price: defineMessage({
    id: `${id}.plans`,
    defaultMessage: 'Plans',
    description: 'Names the choice between a monthly and a yearly plan to screen readers',
  }),
};
