import { useState } from 'react';

export enum DiscussionScreenBottomSheetType {
  Discussion = 'discussion',
  BusinessTools = 'businessTools',
}

/** Which sheet lies over the conversation: one at most. */
export function useDiscussionBottomSheet() {
  const [sheetOpened, openSheet] = useState<DiscussionScreenBottomSheetType>();
  return { sheetOpened, openSheet, onClose: () => openSheet(undefined) };
}
