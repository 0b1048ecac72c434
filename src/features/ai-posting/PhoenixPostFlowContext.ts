import { createContext, useContext } from 'react';
import type { PhoenixItem } from '@/domain/ai-posting/PhoenixItem';
import type { PostedListing } from '@/domain/selling/useItemPost';
import type { useItemAdvice } from './advice/useItemAdvice';
import type { useItemState } from './item/useItemState';

type ItemState = Omit<ReturnType<typeof useItemState>, `setRecommended${string}` | 'updateUploadedImages'>;

export interface PhoenixPostFlow extends ItemState, ReturnType<typeof useItemAdvice> {
  /** Rejects unless the listing was posted with all of its photos. Answers nothing if its seller has left. */
  postItem: (item: PhoenixItem) => Promise<PostedListing | undefined>;
  postedListing?: PostedListing;
  /** Position of the sheet: -1 closed, 0 low below the camera, 1 with the whole form. */
  bottomSheetIndex: number;
  setBottomSheetIndex: (index: number) => void;
}

export const PhoenixPostFlowContext = createContext<PhoenixPostFlow | undefined>(undefined);

/** The listing that is being made, and what is known about it. */
export function usePhoenixPostFlow(): PhoenixPostFlow {
  const flow = useContext(PhoenixPostFlowContext);
  if (!flow) throw new Error('usePhoenixPostFlow needs a PhoenixPostFlowProvider above it');
  return flow;
}
