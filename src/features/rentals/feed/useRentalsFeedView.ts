import { useExperiment } from '@/config/experiments/useExperiment';
import {
  MapFeedViewType,
  selectRentalsFeedViewSelected,
  setRentalsFeedViewSelected,
} from '@/state/slices/rentals';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Whether people see rentals in a list or on a map: one choice for all screens, which outlasts the app. */
export function useRentalsFeedView() {
  const dispatch = useAppDispatch();
  const isDefaultMapViewEnabled = useExperiment('gext-rentals-map-view').get('isDefaultMapViewEnabled');
  const chosen = useAppSelector(selectRentalsFeedViewSelected);
  const feedViewSelected = chosen ?? (isDefaultMapViewEnabled ? MapFeedViewType.MAP : MapFeedViewType.LIST);

  /** Answers the new one. */
  function toggleFeedView() {
    const next = feedViewSelected === MapFeedViewType.MAP ? MapFeedViewType.LIST : MapFeedViewType.MAP;
    dispatch(setRentalsFeedViewSelected(next));
    return next;
  }

  return { feedViewSelected, toggleFeedView };
}
