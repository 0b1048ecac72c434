import type { BackendModule } from '../../module';
import { checkoutPages } from './checkoutPages';
import { describeCheckout, startCheckout } from './verifiedCheckouts';

/** Private cars that are paid for online, at a partner of the marketplace. */
export const verifiedCheckoutModule: BackendModule = {
  name: 'verified-checkout',
  resolvers: {
    Mutation: {
      startAutosVerifiedCheckout: (_, { input }, context) => startCheckout(input, context),
    },
    ChatDiscussion: {
      autosVerifiedCheckoutTransaction: ({ discussion }, _, context) =>
        discussion ? describeCheckout(discussion.id, context) : null,
    },
  },
  routes: checkoutPages,
};
