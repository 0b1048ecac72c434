import { LDNavigation } from './LDNavigation';
import { LDNavigableRoute } from './routes/LDNavigableRoute';
import type { RouteArguments } from './routes/route';

const navigateTo =
  <Name extends string>(route: Name) =>
  (...params: RouteArguments<Name>) =>
    LDNavigation.navigateToRoute(route, ...params);

/** Navigates once the router is free: it drops moves while a sign-in or a gallery still closes. */
const navigateOnceFree =
  <Name extends string>(route: Name) =>
  (...params: RouteArguments<Name>) =>
    LDNavigation.performWhenAvailable(() => LDNavigation.navigateToRoute(route, ...params));

const navigation = {
  navigateToShippingOffer: navigateOnceFree(LDNavigableRoute.ShippingOffer),
  navigateToMakeOffer: navigateOnceFree(LDNavigableRoute.MakeOffer),
  navigateToMap: navigateTo(LDNavigableRoute.ListingDetailMap),
  navigateToSaveItem: navigateTo(LDNavigableRoute.ListingSavedListsModel),
};

/** Leads from an item to what people can do about it. */
export const useTemporaryNavigation = () => navigation;
