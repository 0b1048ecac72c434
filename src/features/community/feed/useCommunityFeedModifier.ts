import { selectRemovedCommunityPosts } from '@/state/slices/community';
import { useAppSelector } from '@/state/store';
import { withoutPosts } from './withoutPosts';

/** What somebody has deleted is gone at once, without another request. */
export const useCommunityFeedModifier = () => ({
  filteredCommunityPosts: withoutPosts(useAppSelector(selectRemovedCommunityPosts)),
});
