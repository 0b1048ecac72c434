/*
 * Fixes the screen, element and event names of the paywall and of the forced upsell, each sent
 * exactly as its key reads.
 */
import { ownNames } from '../ownNames';

export const PaywallScreenNames = ownNames('PaywallScreen', 'PaywallFullOptionsScreen');
export const PaywallElementNames = ownNames('PurchasePaywall', 'SeeMorePaywall', 'SubscribeNow');
export const PaywallEventNames = ownNames('PaywallSubscription');
export const ForceUpsellElementNames = ownNames('GetMorePostsCta');
export const ForceUpsellEventNames = ownNames('PostSummaryForceUpsell');
