export interface RefreshButtonProps {
  isRefreshing: boolean;
  onRefresh: () => void;
  color?: string;
}

/** Phones refresh a list by a pull. */
export function RefreshButton(_: RefreshButtonProps) {
  return null;
}
