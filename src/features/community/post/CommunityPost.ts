import { sameId } from '@/data/ids';
import type { CommunityPostFragment } from '@/graphql/generated/community';
import { useAuthUserId } from '@/state/session/session';

/** A question, or a reply to the one that `parentId` names. */
export type CommunityPost = CommunityPostFragment;

/** Author of a post. Where somebody writes, their own profile stands in for it. */
export type Poster = Omit<NonNullable<CommunityPost['poster']>, 'notActive'> & { notActive?: boolean | null };

/** The link that is shown as a card. */
export const getLinkPreview = ({ linkPreviews }: Pick<CommunityPost, 'linkPreviews'>) =>
  linkPreviews?.titleLinkPreviews?.[0] ?? linkPreviews?.descriptionLinkPreviews?.[0];

/** Whether the person who looks has written it. Nobody has while they aren't signed in. */
export function useIsOwnPost(post: Pick<CommunityPost, 'poster'> | undefined): boolean {
  const userId = useAuthUserId();
  return sameId(post?.poster?.userId, userId);
}
