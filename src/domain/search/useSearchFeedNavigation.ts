import { LDUrlUtilities } from '@/navigation/url/LDUrlUtilities';
import { useNavigateToActionPath } from '@/navigation/useNavigateToActionPath';

/** Opens the search that an action path stands for, as one that the person has just started. */
export function useSearchFeedNavigation() {
  const navigateToActionPath = useNavigateToActionPath();
  return {
    navigateToSearchFeedActionPath: (actionPath: string, userSearchId: string) =>
      navigateToActionPath(LDUrlUtilities.appendQueryParams(actionPath, { userSearchId })),
  };
}
