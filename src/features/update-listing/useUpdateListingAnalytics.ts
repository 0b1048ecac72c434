import { useRoute } from '@react-navigation/native';
import { logEvent } from '@/analytics/logEvent';
import {
  MyListingsScreenElement as Element,
  MyListingsEventNames,
} from '@/analytics/selling/myListingsNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import type { ListingState } from '@/graphql/generated/schema';

/** What sellers say of a listing counts once the server has taken it, not at the press. */
export function useUpdateListingAnalytics(listing_id: string, state: ListingState | null) {
  const { name: screen_name } = useRoute();

  const log = (fields: Record<string, string | number>) =>
    logEvent(MyListingsEventNames.SellingDashboardUIEvent, { screen_name, listing_id, state, ...fields });
  const logAnswer = (element_name: Element, fields?: Record<string, number>) =>
    log({
      element_name,
      element_type: AnalyticsElementType.Button,
      action_type: AnalyticsActionType.Click,
      ...fields,
    });

  return {
    trackScreenShown: () =>
      log({
        element_name: screen_name,
        element_type: AnalyticsElementType.Screen,
        action_type: AnalyticsActionType.Show,
      }),
    trackMarkAvailableSuccess: () => logAnswer(Element.MarkAvailable),
    trackArchiveSuccess: () => logAnswer(Element.Archive),
    trackMarkSoldSuccess: (num_conversations: number) => logAnswer(Element.MarkSold, { num_conversations }),
  };
}
