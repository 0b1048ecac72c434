import { MockedProvider } from '@apollo/client/testing/react';
import { renderHook, waitFor } from '@testing-library/react-native';
import { DEFAULT_DRAFT, type ListingDraft } from '@/domain/selling/draft/ListingDraft';
import type { ListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { GetShippingPostingInfoDocument } from '@/graphql/generated/post-flow';
import { useShippingDisabledReasonForDraft } from './useShippingDisabledReasonForDraft';

const terms = {
  __typename: 'ShippingPostingInfo',
  shippingSellerCommissionRate: 12.9,
  instantPayoutsFreeTrialEndTime: null,
  shippingSellerMaxItemPrice: '500',
  shippingSellerMinItemPrice: '5',
  shopNationwideDisabledItemLists: [],
  parcels: [],
};
const answer = {
  request: { query: GetShippingPostingInfoDocument },
  result: { data: { fetchShippingPostingInfo: terms } },
};

const lamp: ListingDraft = { ...DEFAULT_DRAFT, postSessionId: 's', categoryId: '3.2', price: 40 };

test('says why an item can only be picked up, in the order in which reasons count', async () => {
  const { result } = renderHook(useShippingDisabledReasonForDraft, {
    wrapper: ({ children }) => <MockedProvider mocks={[answer]}>{children}</MockedProvider>,
  });
  const reason = (change: Partial<ListingDraft>, shippability?: ListingFlowState['shippability']) =>
    result.current({ ...lamp, ...change }, { kind: 'new', shippability });

  expect(reason({})?.body).toBe('This item can’t be shipped right now.');
  await waitFor(() => expect(reason({})).toBeUndefined());

  const refused = { title: 'Not this one', body: 'Knives stay here.' };
  expect(
    [
      reason({ price: 0 }),
      reason({ categoryId: '5.1.2' }),
      reason({ price: 501 }, { allowShipping: false }),
      reason({ price: 501 }),
      reason({ price: 4 }),
    ].map((found) => found?.body),
  ).toEqual([
    'This item can’t be shipped right now.',
    'This item is too large to ship.',
    'This item is too large to ship.',
    'Items can only be shipped up to a price of $500.',
    'Items can only be shipped from a price of $5.',
  ]);
  expect(reason({}, { allowShipping: false, shippingDisabledReason: refused })).toEqual(refused);
  expect([reason({ price: 500 }), reason({ price: 5 })]).toEqual([undefined, undefined]);
});
