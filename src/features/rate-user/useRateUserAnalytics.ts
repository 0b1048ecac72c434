import { logBrazeEvent } from '@/analytics/braze';
import { logEvent } from '@/analytics/logEvent';
import { ownNames, type ValueOf } from '@/analytics/ownNames';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '@/analytics/uiEvent';

export const RatingScreenElement = ownNames(
  'Back',
  'Cancel',
  'Confirm',
  'ItemDetail',
  'UserList',
  'Stars',
  'SubmitRating',
  'IDidNotBuyThis',
);

const { Click, Show } = AnalyticsActionType;
const { Button, ListItem } = AnalyticsElementType;

interface Details {
  buyer_id?: string;
  num_stars?: string;
  feedback_selected?: string;
}

/** Analytics of what people do while they rate each other. */
export function useRateUserAnalytics(isRatingBuyer: boolean) {
  const screen = isRatingBuyer ? 'SellerRateBuyer' : 'BuyerRateSeller';
  const role = { user_role: isRatingBuyer ? 'Seller' : 'Buyer', origin_screen_name: '' };

  const log =
    (action: AnalyticsActionType) =>
    (element: ValueOf<typeof RatingScreenElement>, details?: Details): void => {
      const type = element === RatingScreenElement.UserList ? ListItem : Button;
      logEvent('user_rating_ui_event', {
        ...buildUIEventParams(screen, element, type, action),
        ...role,
        review_saved_dialogue: '',
        ...details,
      });
    };

  return {
    logClicked: log(Click),
    logShown: log(Show),
    logRatingSavedEvent(itemId: string, rating: number, attributes: readonly string[]) {
      const params = {
        type: screen,
        ...role,
        item_id: itemId,
        num_stars: String(rating),
        feedback_selected: attributes.join(),
      };
      logEvent('user_rated', params);
      logBrazeEvent('user_rated', params);
    },
  };
}
