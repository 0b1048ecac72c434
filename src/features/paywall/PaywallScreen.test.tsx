import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { EvaluatePaywallCategoryDocument } from '@/graphql/generated/paid-posting';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import { PurchaseProductType, PurchaseState } from '@/graphql/generated/schema';
import { CoreRoute } from '@/navigation/routes/core';
import { PaywallRoute } from '@/navigation/routes/premium';
import { platformStore } from '@/platform/services/platformStore';
import { PaywallScreen } from './PaywallScreen';

jest.spyOn(platformStore, 'buy').mockResolvedValue({ status: 'paid', proof: 'proof' });
jest.spyOn(platformStore, 'unfinished').mockResolvedValue([]);
jest.spyOn(platformStore, 'finish').mockResolvedValue();

const plan = (sku: string, buttonText: string) => ({
  title: { primary: sku },
  productInfo: { type: PurchaseProductType.ListingSubscription, buttonText, paymentDataAndroid: { sku } },
});

const open = () =>
  openScreen(PaywallScreen, {
    params: { categoryId: '5' },
    user: {},
    leadsTo: [CoreRoute.RootBottomTab, PaywallRoute.PaywallFullOptions],
  });

it('says when the plans could not be loaded, and sells the chosen one once they are there', async () => {
  server.answer(EvaluatePaywallCategoryDocument, () => refusal(500));
  await open();
  const retry = await screen.findByRole('button', { name: 'Retry' });

  server.answer(EvaluatePaywallCategoryDocument, {
    evaluatePaywallCategory: {
      hasInfoToDisplay: true,
      purchaseOptions: [plan('small', 'Take the small one'), plan('large', 'Take the large one')],
    },
  });
  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '1', sku: 'large' } });
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
  await userEvent.press(retry);
  await userEvent.press(await screen.findByRole('radio', { name: /large/ }));
  await routerIsFree();
  await userEvent.press(screen.getByRole('button', { name: 'Take the large one' }));
  expect(await screen.findByText('Your plan is active')).toBeOnTheScreen();
  expect(await screen.findByText(/"screen":"MyListings"/)).toBeOnTheScreen();
  expect(server.sent('StartPurchase')[0]?.variables).toEqual({ input: { sku: 'large', categoryId: '5' } });
});

it('tells sellers who have a paid post left that they can post, and takes no money', async () => {
  const buy = jest.mocked(platformStore.buy).mockClear();
  const single = { ...plan('single', 'Post 1 item').productInfo, type: PurchaseProductType.ListingFeeSingle };
  server.answer(EvaluatePaywallCategoryDocument, {
    evaluatePaywallCategory: { hasInfoToDisplay: true, purchaseOptions: [{ productInfo: single }] },
  });
  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '2', state: PurchaseState.Paid } });
  await open();
  await userEvent.press(await screen.findByRole('button', { name: 'Post 1 item' }));
  expect(await screen.findByText('Your next post is paid for')).toBeOnTheScreen();
  expect(await screen.findByText(/"screen":"MyListings"/)).toBeOnTheScreen();
  expect(buy).not.toHaveBeenCalled();
});

it('closes in a category without plans', async () => {
  server.answer(EvaluatePaywallCategoryDocument, { evaluatePaywallCategory: { hasInfoToDisplay: false } });
  await open();
  await waitFor(() => expect(screen.getByText(/^Home/)).toBeVisible());
});
