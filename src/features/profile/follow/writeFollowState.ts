import type { ApolloCache } from '@apollo/client';
import type { Reference } from '@apollo/client/cache';
import { sameId } from '@/data/ids';
import type { PublicProfile } from '../PublicProfile';

type StoredProfile = Partial<Pick<PublicProfile, 'userId' | 'isFollowedByMe' | 'followers'>> | null;

/** Shows in every list and on the person's profile whether they are followed. */
export function writeFollowState(cache: ApolloCache, userId: string | number, isFollowed: boolean) {
  cache.modify({
    id: `FollowingUser:{"userId":${userId}}`,
    fields: { isFollowedByMe: () => isFollowed },
  });
  cache.modify<{ publicProfile: StoredProfile }>({
    fields: {
      publicProfile: (stored) => {
        const profile = stored as Exclude<typeof stored, Reference>;
        if (!profile || !sameId(profile.userId, userId) || profile.isFollowedByMe === isFollowed)
          return stored;
        const followers = Math.max(0, (profile.followers ?? 0) + (isFollowed ? 1 : -1));
        return { ...profile, isFollowedByMe: isFollowed, followers };
      },
    },
  });
}
