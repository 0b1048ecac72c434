import { LegacyFeedGrid } from './LegacyFeedGrid';

/** The tiles of the "For sale" home feed. */
export const LegacyItemHomeFeedGrid = () => (
  <LegacyFeedGrid testId="home-feed" shouldUpdateBottomTabHandlers />
);
