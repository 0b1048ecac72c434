import type { ReactNode } from 'react';
import type { AnnotatedData, DataDistribution } from '@/state/slices/feedDebug';
import type { DebugDataSortType } from './compareAnnotatedData';

/** One way to look at the feed under the sheet: a distribution, or a view of its own. */
export interface DebugDataTab {
  displayName: string;
  customUI?: ReactNode;
  distribution?: {
    data: DataDistribution;
    sortType: DebugDataSortType;
    /** Whether the tab counts listings that developers have to load first. */
    requiresAdditionalData?: boolean;
  };
  hasNoData?: boolean;
  onItemPress?: (entry: AnnotatedData) => void;
  selectedDataTitle?: string;
}
