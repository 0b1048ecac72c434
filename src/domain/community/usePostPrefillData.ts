import { postPrefillDataVar } from '@/data/cache/prefill';
import type { CommunityPostFragment } from '@/graphql/generated/community';

const prefill = {
  getPostPrefillData: () => postPrefillDataVar(),
  /** Keeps the post that was tapped; without one, forgets it. */
  setPostPrefillData: (post?: CommunityPostFragment) => void postPrefillDataVar(post),
};

/** The question that was tapped last: its page shows it until its own answer arrives. */
export const usePostPrefillData = () => prefill;
