import type { BackendModule } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';

/** Private cars that are paid for online, at a partner of the marketplace. */
export const verifiedCheckoutModule: BackendModule = {
  name: 'verified-checkout',
  routes: [
    {
      method: 'GET',
      path: '/autos/verified-checkout',
      handle: () =>
        page(
          'Verified Checkout',
          html`<p>Caramel holds the payment, checks who buys and sells, and transfers title and registration.</p>
            <p>Agree on a price in the chat first. Either of you can then start the checkout there.</p>`,
        ),
    },
  ],
};
