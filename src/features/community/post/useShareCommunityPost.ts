import { getWebsiteUrl } from '@/config/environment';
import { LDShare } from '@/navigation/LDShare';
import { CommunityActionPath } from '@/navigation/routes/community';
import { Url } from '@/navigation/url/Url';
import { loadEnvironment } from '@/state/environment';
import type { CommunityPost } from './CommunityPost';

/** A reply is shown below its question. */
export function buildPostShareUrl({ id, parentId }: Pick<CommunityPost, 'id' | 'parentId'>) {
  const communityPostId = parentId || id;
  const path = `/${Url.reverse(CommunityActionPath.CommunityPostDetails, { communityPostId })}`;
  const url = parentId ? `${path}?replyId=${encodeURIComponent(id)}` : path;
  return { url, desktopUrl: getWebsiteUrl(loadEnvironment()) + url };
}

/** Hands a post to whatever people write to each other with. */
export const useShareCommunityPost = (post: CommunityPost) => ({
  /** Answers whether it was shared. */
  sharePost: () =>
    LDShare.share({ title: post.title || post.description || undefined, ...buildPostShareUrl(post) }),
});
