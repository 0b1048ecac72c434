import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { act, screen, userEvent } from '@testing-library/react-native';
import { Pressable, Text } from 'react-native';
import { EVALUATE_PURCHASE_POST } from '@/graphql/generated/paid-posting';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import { PurchaseProductType, PurchaseState } from '@/graphql/generated/schema';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { platformStore } from '@/platform/services/platformStore';
import { DEFAULT_DRAFT } from '../selling/draft/ListingDraft';
import { LDListingDraftContext, useListingDraft } from '../selling/draft/ListingDraftContext';
import { openScreen, server } from '../testing/openScreen';
import { usePurchasePost } from './PurchasePostContext';
import { PurchasePostProvider } from './PurchasePostProvider';
import { optionKey } from './purchaseOptions';

const buy = jest.spyOn(platformStore, 'buy');
jest.spyOn(platformStore, 'unfinished').mockResolvedValue([]);
jest.spyOn(platformStore, 'finish').mockResolvedValue();

const option = (sku: string, choice: { preferred: boolean; selected: boolean }) => ({
  ...choice,
  productInfo: { type: PurchaseProductType.ListingSubscription, paymentDataAndroid: { sku } },
});
const single = option('one', { preferred: true, selected: true });
const plan = option('five', { preferred: true, selected: false });

const answer = (...purchaseOptions: (typeof single)[]) =>
  server.answer(EVALUATE_PURCHASE_POST, { evaluatePurchasePost: { purchaseOptions } });

const post = jest.fn();
const refusedWith = (code: string) =>
  new CombinedGraphQLErrors({ errors: [{ message: 'Refused', extensions: { code } }] });
const feeIsDue = refusedWith('POST_FEE_DUE');

function Fee() {
  const fee = usePurchasePost();
  const button = (name: string, press: () => unknown) => (
    <Pressable role="button" onPress={press}>
      <Text>{name}</Text>
    </Pressable>
  );
  return (
    <>
      <Text>{`Chosen: ${optionKey(fee.selectedPurchaseOption)}`}</Text>
      {button('Choose the plan', () => fee.selectPurchaseOption(fee.preferredOptions?.[1]))}
      {button('Ask again', fee.reevaluatePurchasePost)}
      {button('Post', () => fee.payForPost(post).catch(() => undefined))}
    </>
  );
}

function Post() {
  const flow = useListingDraft();
  return (
    <LDListingDraftContext
      value={{ ...flow, draft: { ...DEFAULT_DRAFT, postSessionId: 's', categoryId: '4.4' } }}
    >
      <PurchasePostProvider>
        <Fee />
      </PurchasePostProvider>
    </LDListingDraftContext>
  );
}

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const chosen = (sku: string) => screen.findByText(`Chosen: ${sku}`);

beforeEach(async () => {
  post.mockReset();
  buy.mockReset().mockResolvedValue({ status: 'paid', proof: 'proof' });
  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '1', sku: 'five' } });
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
  answer(single, plan);
  await openScreen(Post, { user: {}, leadsTo: [LDNavigableRoute.ErrorDialog] });
});

it('keeps the choice while it is offered', async () => {
  await chosen('one');
  await press('Choose the plan');
  await chosen('five');
  await press('Ask again');
  await chosen('five');
  answer(single);
  await press('Ask again');
  await chosen('one');
});

it('takes the fee once, however often the post is tried afterwards', async () => {
  await chosen('one');
  post.mockRejectedValueOnce(feeIsDue).mockRejectedValueOnce(new Error('Lost')).mockResolvedValue({});
  await press('Post');
  await chosen('');
  await press('Post');
  await act(async () => {});
  expect(buy).toHaveBeenCalledTimes(1);
  expect(post).toHaveBeenCalledTimes(3);
  expect(server.sent('StartPurchase')[0]?.variables.input).toMatchObject({ postId: 's', categoryId: '4.4' });
});

it('takes no fee for what can’t be sold', async () => {
  await chosen('one');
  post.mockRejectedValueOnce(refusedWith('INVALID_LISTING'));
  await press('Post');
  await act(async () => {});
  expect(buy).not.toHaveBeenCalled();
});
