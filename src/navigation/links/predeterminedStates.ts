import type { NavigationState, PartialState } from '@react-navigation/native';
import { randomUUID } from '@/platform/device/random';
import { CoreRoute } from '../routes/core';
import { ItemDetailRoute } from '../routes/itemDetail';
import { LDNavigableRoute } from '../routes/LDNavigableRoute';
import {
  MessagesActionPath,
  MessagesRoute,
  NotificationsActionPath,
  NotificationsRoute,
  ShippingActionPath,
} from '../routes/messages';
import type { QueryParams } from '../url/LDUrlUtilities';

type State = PartialState<NavigationState>;
type Route = State['routes'][number];

/** Screens above the inbox, so that the way back from a chat or notification leads there. */
const aboveInbox = (...routes: Route[]): State => ({
  routes: [
    {
      name: CoreRoute.RootBottomTab,
      state: {
        index: 1,
        routes: [{ name: CoreRoute.HomeStackNavigator }, { name: NotificationsRoute.Inbox }],
      },
    },
    ...routes,
  ],
});

const freshKey = (route: string) => `${route}-${randomUUID()}`;

export const getNotificationsDeepLinkingState = (params: QueryParams): State =>
  aboveInbox({
    name: NotificationsRoute.Notifications,
    key: freshKey(NotificationsRoute.Notifications),
    path: NotificationsActionPath.Notifications,
    params,
  });

export const getDiscussionDeepLinkingState = (params: QueryParams): State =>
  aboveInbox({
    name: MessagesRoute.Discussion,
    key: freshKey(MessagesRoute.Discussion),
    path: MessagesActionPath.Discussion,
    params,
  });

/** A question about an item is asked from its page. */
export const getQuestionDeepLinkingState = (params: QueryParams): State =>
  params.listingId
    ? {
        routes: [
          { name: CoreRoute.RootBottomTab },
          { name: ItemDetailRoute.ItemDetail, params: { listingId: params.listingId } },
          { name: MessagesRoute.Discussion, params },
        ],
      }
    : getDiscussionDeepLinkingState(params);

export function getAcceptDeclineOfferDeepLinkingState(params: QueryParams): State {
  const { listingId, discussionId } = params;
  const offer: Route = {
    name: LDNavigableRoute.AcceptDeclineOffer,
    key: freshKey(LDNavigableRoute.AcceptDeclineOffer),
    path: ShippingActionPath.AcceptDeclineOfferByListingId,
    params: { props: params },
  };
  return aboveInbox(
    { name: MessagesRoute.Discussion, params: { listingId, discussionId } },
    { name: LDNavigableRoute.AcceptDeclineOfferStack, state: { routes: [offer] } },
  );
}
