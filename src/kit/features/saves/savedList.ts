export interface Picture {
  /** Address of the picture; empty for none. */
  src: string;
  alt: string;
}

export interface SavedListRecord {
  id: string;
  label: string;
  image: Picture;
  itemCount: number;
  /** Quick-save list, which takes whatever is saved in a hurry. */
  default: boolean;
  /** The list holds the item that is being saved. */
  selected?: boolean;
}

/** Splits off the quick-save list; only the first of several default lists counts. */
export const splitLists = <List extends { default: boolean }>(lists: readonly List[]) => ({
  quickSaveList: lists.find((list) => list.default),
  ownLists: lists.filter((list) => !list.default),
});
