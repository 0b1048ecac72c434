import type { SuggestedServiceCategory } from '../home/useGetSuggestedCategories';

/** Parameters with which a search for providers was opened. */
export interface ServicesFeedParams {
  q: string;
  /** The trade that was chosen, rather than typed. */
  category: SuggestedServiceCategory;
  userSearchId: string;
}
