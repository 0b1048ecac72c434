import { getWebsiteUrl } from '@/config/environment';
import { LDShare } from '@/navigation/LDShare';
import { CommunityActionPath } from '@/navigation/routes/community';
import { Url } from '@/navigation/url/Url';
import { loadEnvironment } from '@/state/environment';
import type { CommunityPost } from './CommunityPost';

/** Address of a shared post. Replies are shown below their question. */
export function buildPostShareUrl({ id, parentId }: Pick<CommunityPost, 'id' | 'parentId'>) {
  const communityPostId = parentId || id;
  const path = `/${Url.reverse(CommunityActionPath.CommunityPostDetails, { communityPostId })}`;
  const url = parentId ? `${path}?replyId=${encodeURIComponent(id)}` : path;
  return { url, desktopUrl: getWebsiteUrl(loadEnvironment()) + url };
}

/** Hands a post to whatever people write to each other with. */
export const useShareCommunityPost = (post: CommunityPost) => ({
  /** Shares the post; answers whether that was done. */
  sharePost: () =>
    LDShare.share({ title: post.title || post.description || undefined, ...buildPostShareUrl(post) }),
});
