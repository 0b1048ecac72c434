export interface RefreshButtonProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** Shows only an icon, for bars without room for the word. */
  isSmall?: boolean;
}

/** Phones need no refresh button: a list is refreshed by pulling it down. */
export const RefreshButton = (_props: RefreshButtonProps) => null;
