import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { type ListingDraftStore, useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import {
  type ListingFlowStateStore,
  type PostingKind,
  useListingFlowState,
} from '@/domain/selling/draft/ListingFlowStateContext';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetShippingPostingInfoDocument } from '@/graphql/generated/post-flow';
import { PostFlowListingDraftProvider } from '../loading/PostFlowListingDraftProvider';
import { PostFlowListingFlowStateProvider } from '../loading/PostFlowListingFlowStateProvider';
import { PostFlowInputValidationProvider } from '../validation/PostFlowInputValidationProvider';
import { ListingShippingSelection } from './ListingShippingSelection';

let flow: ListingDraftStore & ListingFlowStateStore;

function Reader() {
  flow = { ...useListingDraft(), ...useListingFlowState() };
  return null;
}

let kind: PostingKind;

const Selection = () => (
  <PostFlowListingDraftProvider>
    <PostFlowListingFlowStateProvider kind={kind}>
      <PostFlowInputValidationProvider>
        <ListingShippingSelection />
        <Reader />
      </PostFlowInputValidationProvider>
    </PostFlowListingFlowStateProvider>
  </PostFlowListingDraftProvider>
);

/** Opens the section as the step before leaves it, with a lamp for $40. */
async function open(openedFor: PostingKind, draft: Partial<ListingDraft> = {}) {
  server.answer(GetShippingPostingInfoDocument, {
    fetchShippingPostingInfo: {
      shippingSellerMinItemPrice: '5',
      shippingSellerMaxItemPrice: '500',
      parcels: [{ id: 'small' }, { id: 'large' }],
    },
  });
  kind = openedFor;
  await openScreen(Selection);
  await change({ ...lamp, price: 40, location: { zipcode: '60201' }, ...draft });
  await answer();
}

const change = (draft: Partial<ListingDraft>) => act(async () => flow.updateDraft(draft));
/** The server says anew what can be shipped, as after each change of place or details. */
const answer = () =>
  act(async () =>
    flow.updateFlowState({ shippability: { allowShipping: true, shippingEnabledByDefault: true } }),
  );
const pressSwitch = () => userEvent.setup().press(screen.getByRole('switch', { name: /nationwide/ }));

const lamp = { categoryId: '3.2' };
const car = { categoryId: '5.1' };
const shipped = { shippingEnabled: true, parcelId: 'large', buyItNowEnabled: false };
const unshipped = { shippingEnabled: false, parcelId: undefined, buyItNowEnabled: undefined };
const wasShipped = { ...shipped, shippingToggled: true };
const wasNot = { ...unshipped, shippingToggled: false };

test.each<[string, PostingKind, Partial<ListingDraft>, (() => Promise<void>)[], Partial<ListingDraft>]>([
  ['a new lamp is shipped', 'new', {}, [], { shippingEnabled: true }],
  ['a new lamp that became a car isn’t', 'new', {}, [() => change(car)], unshipped],
  ['nor is a lamp whose seller has said so', 'new', {}, [pressSwitch, answer], unshipped],
  ['another like an old one follows that one', 'another', wasNot, [answer], unshipped],
  ['an edited listing stays as it is', 'edit', wasShipped, [answer], shipped],
  ['also one that isn’t shipped', 'edit', { ...unshipped }, [answer], unshipped],
  [
    'an edited lamp that became a car is no longer shipped',
    'edit',
    wasShipped,
    [() => change(car)],
    unshipped,
  ],
  ['a mistyped category', 'edit', wasShipped, [() => change(car), () => change(lamp)], shipped],
  ['a mistyped price', 'edit', wasShipped, [() => change({ price: 4000 })], unshipped],
  [
    'a corrected price',
    'edit',
    wasShipped,
    [() => change({ price: 4000 }), () => change({ price: 400 })],
    shipped,
  ],
])('%s', async (_, openedFor, draft, steps, expected) => {
  await open(openedFor, draft);
  for (const step of steps) await step();
  await waitFor(() => expect(flow.draft).toMatchObject(expected));
});
