import type { SuggestedServiceCategory } from '../home/useGetSuggestedCategories';

/** What a search for providers was opened with. */
export interface ServicesFeedParams {
  q: string;
  /** The trade that was chosen, rather than typed. */
  category: SuggestedServiceCategory;
  userSearchId: string;
}
