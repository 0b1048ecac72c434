export interface RefreshButtonProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/** Phones refresh a list by pulling it down. */
export const RefreshButton = (_props: RefreshButtonProps) => null;
