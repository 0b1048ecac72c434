import { screen } from '@testing-library/react-native';
import { createListing, shipped } from '@/domain/testing/createListing';
import { openScreen, server } from '@/domain/testing/openScreen';
import { TransactionState } from '@/graphql/generated/schema';
import { ShippingTransactionDocument } from '@/graphql/generated/shipping-transaction';
import { ItemDetailDataContext } from '../ItemDetailDataContext';
import { MakeOfferButton } from './MakeOfferButton';

const loadedListing = createListing({ fulfillmentDetails: { __typename: 'FulfillmentDetails', ...shipped } });

const Page = () => (
  <ItemDetailDataContext
    value={{ listing: {}, loadedListing, screenParams: {}, loading: false, refetch: async () => {} }}
  >
    <MakeOfferButton />
  </ItemDetailDataContext>
);

test.each([
  ['waits for its answer', TransactionState.BuyerMadeOffer, 'Change offer'],
  ['has been declined', TransactionState.SellerRejectedOffer, 'Make offer'],
])('an offer that %s', async (_, transactionState, label) => {
  server.answer(ShippingTransactionDocument, {
    getShippingTransaction: { transactionState, buyerOfferPrice: '70' },
  });
  await openScreen(Page, { user: {} });
  expect(server.sent('ShippingTransaction')).toHaveLength(1);
  expect(await screen.findByRole('button', { name: label })).toBeOnTheScreen();
});
