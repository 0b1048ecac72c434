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
  expect(await screen.findByText(/"screen":"MyListings"/)).toBeOnTheScreen();
  expect(server.sent('StartPurchase')[0]?.variables).toEqual({ input: { sku: 'large', categoryId: '5' } });
});

it('closes in a category without plans', async () => {
  server.answer(EvaluatePaywallCategoryDocument, { evaluatePaywallCategory: { hasInfoToDisplay: false } });
  await open();
  await waitFor(() => expect(screen.getByText(/^Home/)).toBeVisible());
});
