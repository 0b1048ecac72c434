export interface RefreshButtonProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** For bars without room for the word. */
  isSmall?: boolean;
}

/** Phones refresh a list by pulling it down. */
export const RefreshButton = (_props: RefreshButtonProps) => null;
