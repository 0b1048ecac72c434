/** The way of a search pill to a field as wide as the screen, and back. */
export enum SearchBarExpandingState {
  Closed,
  Expanding,
  Open,
  Shrinking,
}
