import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Pressable } from 'react-native';
import { useAuthUserContext } from '@/domain/session/AuthUserProvider';
import { openScreen, routerIsFree, server, signIn } from '@/domain/testing/openScreen';
import { PremiumSubscriptionDocument } from '@/graphql/generated/premium';
import {
  CompletePurchaseDocument,
  RestorePurchasesDocument,
  StartPurchaseDocument,
} from '@/graphql/generated/purchases';
import { PurchaseState } from '@/graphql/generated/schema';
import { GetAuthUserDocument } from '@/graphql/generated/session';
import { LDNavigation } from '@/navigation/LDNavigation';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PremiumRoute } from '@/navigation/routes/premium';
import { platformStore } from '@/platform/services/platformStore';
import { PremiumLandingPage } from './PremiumLandingPage';

const buy = jest.spyOn(platformStore, 'buy');
jest.spyOn(platformStore, 'unfinished').mockResolvedValue([]);
jest.spyOn(platformStore, 'finish').mockResolvedValue();

const answerOffer = (offer: { enabled?: boolean; alreadyPurchased?: boolean }) =>
  server.answer(PremiumSubscriptionDocument, {
    premiumSubscription: {
      enabled: true,
      alreadyPurchased: false,
      subscription: { subscriptionTerm: 'monthly', paymentDataAndroid: { priceToDisplay: '7.99' } },
      ...offer,
    },
  });

const open = (user?: object, Screen: ComponentType = PremiumLandingPage) =>
  openScreen(Screen, {
    user,
    leadsTo: [
      PremiumRoute.PremiumPurchaseConfirmationModal,
      PremiumRoute.ManagePremium,
      LDNavigableRoute.AuthStack,
      LDNavigableRoute.AffirmRejectDialog,
    ],
  });

const subscribe = async () => {
  await routerIsFree();
  await userEvent.press(await screen.findByRole('button', { name: 'Get Lindora Premium' }));
};

beforeEach(() => {
  buy.mockReset().mockResolvedValue({ status: 'paid', proof: 'proof' });
  server.answer(StartPurchaseDocument, { startPurchase: { orderId: '1', sku: 'premium_monthly' } });
  server.answer(CompletePurchaseDocument, { completePurchase: PurchaseState.Paid });
});

it('goes on with the purchase after somebody has signed in for it', async () => {
  answerOffer({});
  await open();
  await subscribe();
  expect(await screen.findByText(new RegExp(`^${LDNavigableRoute.AuthStack}`))).toBeOnTheScreen();
  expect(buy).not.toHaveBeenCalled();

  await routerIsFree();
  await act(async () => signIn());
  await act(async () => LDNavigation.goBack());
  expect(await screen.findByText(/^\/purchase-confirmation/)).toBeOnTheScreen();
  expect(buy).toHaveBeenCalledTimes(1);
});

it('looks for what somebody has bought before once they have signed in for it', async () => {
  answerOffer({});
  server.answer(RestorePurchasesDocument, { restorePurchases: { titles: [], isForOtherAccount: false } });
  jest.spyOn(platformStore, 'held').mockResolvedValue(['proof']);
  await open();
  await routerIsFree();
  await userEvent.press(await screen.findByRole('link', { name: 'Restore subscription' }));
  expect(await screen.findByText(new RegExp(`^${LDNavigableRoute.AuthStack}`))).toBeOnTheScreen();
  await routerIsFree();
  await act(async () => signIn());
  await act(async () => LDNavigation.goBack());
  expect(await screen.findByText(/Nothing to restore/)).toBeOnTheScreen();
  expect(server.sent('RestorePurchases')).toHaveLength(1);
  expect(buy).not.toHaveBeenCalled();
});

it('thanks nobody who has changed their mind, and opens the sheet only when asked', async () => {
  buy.mockResolvedValue({ status: 'cancelled' });
  answerOffer({});
  await open();
  await subscribe();
  await routerIsFree();
  await act(async () => signIn());
  await act(async () => LDNavigation.goBack());
  await waitFor(() => expect(buy).toHaveBeenCalledTimes(1));
  expect(screen.queryByText(/^\/purchase-confirmation/)).not.toBeOnTheScreen();

  await routerIsFree();
  await act(async () => LDNavigation.navigateToRoute(PremiumRoute.ManagePremium));
  await routerIsFree();
  await act(async () => LDNavigation.goBack());
  expect(await screen.findByRole('button', { name: 'Get Lindora Premium' })).toBeVisible();
  expect(buy).toHaveBeenCalledTimes(1);
});

it('leaves no way back to the offer once the membership is bought', async () => {
  answerOffer({});
  await open({});
  await subscribe();
  expect(await screen.findByText(/^\/purchase-confirmation/)).toBeVisible();
  await routerIsFree();
  await act(async () => LDNavigation.goBack());
  expect(await screen.findByText(/^Home/)).toBeVisible();
});

function OfferWithNews() {
  const { refetch } = useAuthUserContext();
  return (
    <>
      <Pressable
        role="button"
        aria-label="Look again"
        onPress={() => refetch(AccountRefreshSource.PREMIUM_LANDING)}
      />
      <PremiumLandingPage />
    </>
  );
}

it('welcomes people whose payment is approved while they still look at the offer', async () => {
  answerOffer({});
  await open({}, OfferWithNews);
  expect(await screen.findByRole('button', { name: 'Get Lindora Premium' })).toBeVisible();
  await routerIsFree();
  server.answer(GetAuthUserDocument, { me: { id: 7, account: { isPremium: true } } });
  await userEvent.press(screen.getByRole('button', { name: 'Look again' }));
  expect(await screen.findByText(/^\/purchase-confirmation/)).toBeVisible();
  expect(buy).not.toHaveBeenCalled();
});

it('welcomes them also when they read something about their payment at that moment', async () => {
  answerOffer({});
  await open({}, OfferWithNews);
  await routerIsFree();
  let approve = () => {};
  const approval = new Promise<void>((resolve) => (approve = resolve));
  server.answer(GetAuthUserDocument, async () => {
    await approval;
    return { me: { id: 7, account: { isPremium: true } } };
  });
  await userEvent.press(await screen.findByRole('button', { name: 'Look again' }));
  await act(async () => LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog));
  await act(async () => approve());
  expect(screen.queryByText(/^\/purchase-confirmation/)).not.toBeOnTheScreen();
  await routerIsFree();
  await act(async () => LDNavigation.goBack());
  expect(await screen.findByText(/^\/purchase-confirmation/)).toBeVisible();
  await routerIsFree();
});

it('closes where it has nothing to sell, and says so', async () => {
  answerOffer({ enabled: false });
  await open({});
  await waitFor(() => expect(screen.getByText(/^Home/)).toBeVisible());
  expect(screen.getByText(/isn’t available for your account/)).toBeVisible();
});

it('gives way to the membership of those who have it', async () => {
  answerOffer({ alreadyPurchased: true });
  await open({});
  expect(await screen.findByText(new RegExp(`^${PremiumRoute.ManagePremium}`))).toBeVisible();
  await routerIsFree();
  await act(async () => LDNavigation.goBack());
  expect(await screen.findByText(/^Home/)).toBeVisible();
});
