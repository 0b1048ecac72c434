import type { RefObject } from 'react';
import type { FeedContentType } from '@/config/FeedContentType';
import type { FeedCategoryInfo } from '@/domain/feed/FeedContext';
import type { SearchParams, SearchParamUpdates } from '@/domain/feed/searchParams';

/** What every screen of the sheet knows of the feed that has opened it. */
export interface FeedParams {
  feedContentType: FeedContentType;
  searchParams?: SearchParams;
}

export interface FilterScreenParams extends FeedParams {
  /** Narrows the feed. */
  onFilterApply?: (params: SearchParamUpdates) => void;
  /** The feed has opened the screen itself, not the list of all filters. */
  isShortCut?: boolean;
}

export interface AllFiltersParams extends FilterScreenParams {
  /** Holds true while the screen is open: the feed then sends it the filters of each new answer. */
  allFiltersScreenIsOpenRef?: RefObject<boolean>;
  categoryInfo?: FeedCategoryInfo;
}

export interface SingleFilterParams extends FilterScreenParams {
  filterId?: string;
}

export interface CategorySelectionParams extends FeedParams {
  initialCategoryId?: string;
  /** Without an id the category is given up. */
  onSelection?: (categoryId?: string) => void;
}
