export interface Picture {
  /** Empty for none. */
  src: string;
  alt: string;
}

export interface SavedListRecord {
  id: string;
  label: string;
  image: Picture;
  itemCount: number;
  /** Takes whatever is saved in a hurry. */
  default: boolean;
  /** Holds the item at hand. */
  selected?: boolean;
}

/** Only the first of the default ones counts. */
export const splitLists = <List extends { default: boolean }>(lists: readonly List[]) => ({
  quickSaveList: lists.find((list) => list.default),
  ownLists: lists.filter((list) => !list.default),
});
