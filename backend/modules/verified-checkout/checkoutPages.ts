import type { RequestContext } from '../../context';
import { notFound } from '../../errors';
import type { Route } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { findSide, type Side, STEPS, takeStep } from './verifiedCheckouts';

const PATH = '/verified-checkouts/:key';

function requireSide(key: string, context: RequestContext): Side {
  const side = findSide(key, context);
  if (!side) throw notFound('There is no such checkout.');
  return side;
}

function showSteps({ role, stepsDone }: Side): Response {
  const steps = STEPS[role].map((step, index) => html`<li>${step}${index < stepsDone ? ' ✓' : ''}</li>`);
  const next = STEPS[role][stepsDone];
  return page(
    'Verified Checkout',
    html`<ol>${steps}</ol>
      ${
        next
          ? html`<form method="post"><button name="step" value="${stepsDone}">${next}</button></form>`
          : html`<p>You’re done. The chat shows how far the other side is.</p>`
      }`,
  );
}

/** What the partner shows of itself, and to each side of a sale. */
export const checkoutPages: readonly Route[] = [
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
  {
    method: 'GET',
    path: PATH,
    handle: (_, { key = '' }, context) => showSteps(requireSide(key, context)),
  },
  {
    method: 'POST',
    path: PATH,
    handle: async (request, { key = '' }, context) => {
      const step = new URLSearchParams(await request.text()).get('step');
      const side = requireSide(key, context);
      takeStep(side, step, context);
      return showSteps(side);
    },
  },
];
