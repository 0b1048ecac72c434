import { act, waitFor } from '@testing-library/react-native';
import { type ListingDraftStore, useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { PostFlowListingFlowStateProvider } from '@/domain/selling/draft/PostFlowListingFlowStateProvider';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetShippingPostingInfoDocument } from '@/graphql/generated/post-flow';
import { PostFlowListingDraftProvider } from '../loading/PostFlowListingDraftProvider';
import { PostFlowInputValidationProvider } from '../validation/PostFlowInputValidationProvider';
import { ListingShippingSelection } from './ListingShippingSelection';

let store: ListingDraftStore;

function Reader() {
  store = useListingDraft();
  return null;
}

const Selection = () => (
  <PostFlowListingDraftProvider>
    <PostFlowListingFlowStateProvider kind="edit">
      <PostFlowInputValidationProvider>
        <ListingShippingSelection />
        <Reader />
      </PostFlowInputValidationProvider>
    </PostFlowListingFlowStateProvider>
  </PostFlowListingDraftProvider>
);

const shipping = { shippingEnabled: true, parcelId: 'large', buyItNowEnabled: false };

test('a mistyped price takes shipping away only until it is corrected', async () => {
  server.answer(GetShippingPostingInfoDocument, {
    fetchShippingPostingInfo: {
      shippingSellerMinItemPrice: '5',
      shippingSellerMaxItemPrice: '500',
      parcels: [{ id: 'small' }, { id: 'large' }],
    },
  });
  await openScreen(Selection);
  act(() => store.updateDraft({ categoryId: '3.2', price: 40, location: { zipcode: '60201' }, ...shipping }));
  act(() => store.updateDraft({ price: 4000 }));
  await waitFor(() => expect(store.draft).toMatchObject({ shippingEnabled: false, parcelId: undefined }));
  act(() => store.updateDraft({ price: 400 }));
  await waitFor(() => expect(store.draft).toMatchObject(shipping));
});
