import { LDUrlUtilities } from '@/navigation/url/LDUrlUtilities';
import { useNavigateToActionPath } from '@/navigation/useNavigateToActionPath';

/** Search by an action path, opened as one that the person has just started. */
export function useSearchFeedNavigation() {
  const navigateToActionPath = useNavigateToActionPath();
  return {
    navigateToSearchFeedActionPath: (actionPath: string, userSearchId: string) =>
      navigateToActionPath(LDUrlUtilities.appendQueryParams(actionPath, { userSearchId })),
  };
}
