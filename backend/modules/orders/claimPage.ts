import { randomUUID } from 'node:crypto';
import { refusal } from '../../errors';
import type { Route } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import type { Person } from '../../people/person';
import { requirePageCaller } from '../../session/pageCaller';
import { typedText } from '../../typedText';
import type { World } from '../../world';
import { listings } from '../listings/listings';
import { claimStateOf } from './claims';
import { LONGEST_REASON } from './deadlines';
import { merchantOrders } from './merchantOrders';
import { canClaim } from './returns';
import { sales } from './sales';
import { tellOfOrder } from './tellOfOrder';
import { tellOfSale } from './tellOfSale';

const PATH = '/support/contact-us/shipping';

interface Claimable {
  listingId: string;
  file: (description: string) => void;
}

/** What a buyer can ask the marketplace to decide: nobody else's, and only what the two sides didn't settle. */
function findClaimable(orderId: string, buyer: Person, world: World): Claimable | undefined {
  const now = world.clock.now();
  const order = merchantOrders(world).find(orderId);
  if (order?.buyerId === buyer.id && claimStateOf(order, world) === 'CAN_SUBMIT_BPC') {
    const { listingId, claims } = order;
    const claim = {
      id: randomUUID().slice(0, 8).toUpperCase(),
      type: 'BUYER_PROTECTION',
      submitted: now,
    } as const;
    const reasonKey = claims.at(-1)?.reasonKey ?? '';
    return {
      listingId,
      file: (description) => {
        const change = { claims: [...claims, { ...claim, reasonKey, description }] };
        tellOfOrder(merchantOrders(world).change(order, change), 'orderClaimed', world);
      },
    };
  }
  const sale = sales(world).find(orderId);
  if (sale?.buyerId !== buyer.id || !canClaim(sale, world)) return undefined;
  return {
    listingId: sale.listingId,
    file: () => tellOfSale(sales(world).change(sale, { claimed: now }), 'claimed', world),
  };
}

const nothingToClaim = () =>
  page(
    'Buyer protection',
    html`<p>There is nothing to decide about this order, or we’re looking into it already.</p>`,
  );

/** Where buyers ask the marketplace for help with an order. */
export const claimPages: readonly Route[] = [
  {
    method: 'GET',
    path: PATH,
    handle: (request, _, context) => {
      const orderId = new URL(request.url).searchParams.get('order_id') ?? '';
      const claimable = findClaimable(orderId, requirePageCaller(request, context), context.world);
      if (!claimable) return nothingToClaim();
      return page(
        'Buyer protection',
        html`<p>${listings(context.world).find(claimable.listingId)?.title ?? 'Your order'}</p>
          <form method="post">
            <label for="description">What should we know?</label>
            <input id="description" name="description" maxlength="${LONGEST_REASON}" required>
            <p><button>Ask for help</button></p>
          </form>`,
      );
    },
  },
  {
    method: 'POST',
    path: PATH,
    handle: async (request, _, context) => {
      const orderId = new URL(request.url).searchParams.get('order_id') ?? '';
      const buyer = requirePageCaller(request, context);
      const description = typedText(
        new URLSearchParams(await request.text()).get('description'),
        LONGEST_REASON,
      );
      if (!description) throw refusal(NO_DESCRIPTION);
      // The order is looked up last, or two presses would file two claims.
      const claimable = findClaimable(orderId, buyer, context.world);
      if (!claimable) return nothingToClaim();
      claimable.file(description);
      return page(
        'Buyer protection',
        html`<p>Thank you. You’ll hear from us by email within a few days.</p>`,
      );
    },
  },
];

const NO_DESCRIPTION = {
  code: 'DESCRIPTION_MISSING',
  title: 'Please write something',
  message: 'Tell us what is wrong.',
};
