import { FullScreenModalOptions, PushPopStackAnimationOptions } from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { FlowRoute, LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ShippingActionPath } from '@/navigation/routes/messages';

/** Buying and selling between people: offers, checkout, payments, refunds. */
export const orderScreens: ScreenTable = {
  [FlowRoute.Payments]: {
    load: () =>
      import('@/features/payments/LDPaymentsNavigator').then((module) => module.LDPaymentsNavigator),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.PaymentAccount]: {
    load: () => import('@/features/payments/account/PaymentAccount').then((module) => module.PaymentAccount),
    address: { path: 'payments/accounts', query: ['selectedTab'] },
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.PaymentDetail]: {
    load: () =>
      import('@/features/payments/detail/PaymentDetailScreen').then((module) => module.PaymentDetailScreen),
    identifiedBy: ['paymentId'],
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.ShippingOffer]: {
    load: () =>
      import('@/features/checkout/ShippingOfferScreen').then((module) => module.ShippingOfferScreen),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.EditOfferPrice]: {
    load: () =>
      import('@/features/checkout/EditOfferPriceScreen').then((module) => module.EditOfferPriceScreen),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.AcceptDeclineOfferStack]: {
    load: () =>
      import('@/features/answer-offer/LDAcceptDeclineOfferNavigator').then(
        (module) => module.LDAcceptDeclineOfferNavigator,
      ),
    address: {
      screens: {
        [LDNavigableRoute.AcceptDeclineOffer]: {
          path: ShippingActionPath.AcceptDeclineOfferByListingId,
          alias: [ShippingActionPath.AcceptDeclineOfferByItemId],
        },
      },
    },
    options: FullScreenModalOptions,
  },
  [FlowRoute.BuyerReturn]: {
    load: () =>
      import('@/features/returns/buyer/LDBuyerSelfResolutionNavigator').then(
        (module) => module.LDBuyerSelfResolutionNavigator,
      ),
    address: {
      screens: { [LDNavigableRoute.InspectListing]: { path: ShippingActionPath.BuyerReturn } },
    },
    options: PushPopStackAnimationOptions,
  },
  [FlowRoute.SellerReturn]: {
    load: () =>
      import('@/features/returns/seller/LDSellerSelfResolutionNavigator').then(
        (module) => module.LDSellerSelfResolutionNavigator,
      ),
    address: {
      screens: { [LDNavigableRoute.BuyerRequestedRefund]: { path: ShippingActionPath.SellerReturn } },
    },
    options: PushPopStackAnimationOptions,
  },
  [FlowRoute.MerchantReturn]: {
    load: () =>
      import('@/features/returns/merchant/LDMerchantSelfResolutionNavigator').then(
        (module) => module.LDMerchantSelfResolutionNavigator,
      ),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.OrderConfirmation]: {
    load: () =>
      import('@/features/orders/OrderConfirmationScreen').then((module) => module.OrderConfirmationScreen),
    // Swiping back is off, as what has been paid for can't be paid for again.
    options: { ...FullScreenModalOptions, gestureEnabled: false },
  },
  [LDNavigableRoute.OrderReceipt]: {
    load: () => import('@/features/orders/OrderReceiptScreen').then((module) => module.OrderReceiptScreen),
    address: { path: ShippingActionPath.OrderReceipt },
    identifiedBy: ['orderId'],
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.ShippingAddress]: {
    load: () =>
      import('@/features/checkout/ShippingAddressScreen').then((module) => module.ShippingAddressScreen),
    options: FullScreenModalOptions,
  },
};
