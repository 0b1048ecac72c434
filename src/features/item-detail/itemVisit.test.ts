import { createListing, shipped } from '@/domain/testing/createListing';
import { describeVisit } from './itemVisit';

test('a visit is told with the item’s kind of shipping, and by nobody while signed out', () => {
  const listing = createListing({ fulfillmentDetails: shipped });
  const visit = describeVisit({ listing, params: { originScreenName: 'Browse' } });
  expect(visit).toMatchObject({
    listingId: 'mantel-clock-1001',
    buyerId: '0',
    sellerId: '105',
    type: 'shipping',
    originScreenName: 'Browse',
  });
});
