import { type ApolloCache, InMemoryCache } from '@apollo/client/cache';
import { useFragment } from '@apollo/client/react';
import { CommunityPostFragmentDoc } from '@/graphql/generated/community';
import type { CommunityPost } from './CommunityPost';

const fragment = { fragment: CommunityPostFragmentDoc, fragmentName: 'communityPost' };

const refTo = ({ id }: Pick<CommunityPost, 'id'>) => ({ __typename: 'CommunityPost' as const, id });

/** The post as it stands now, wherever it was changed. Later pages of a feed only hold what it was like then. */
export function useCurrentPost(post: CommunityPost): CommunityPost {
  const { complete, data } = useFragment<CommunityPost>({ ...fragment, from: refTo(post) });
  return complete ? data : post;
}

/** Changes a post in every list and page that shows it. */
export const changePostInCache =
  (post: CommunityPost, change: (known: CommunityPost) => Partial<CommunityPost>) => (cache: ApolloCache) => {
    const id = cache.identify(refTo(post));
    if (!id) return;
    const known = cache.readFragment<CommunityPost>({ ...fragment, id }) ?? post;
    cache.writeFragment<CommunityPost>({
      ...fragment,
      id,
      data: { ...known, __typename: 'CommunityPost', ...change(known) },
    });
    // No query holds the posts of later pages: the next clean-up would take the change back.
    if (cache instanceof InMemoryCache) cache.retain(id);
  };
