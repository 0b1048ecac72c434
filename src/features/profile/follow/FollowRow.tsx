import { sameId } from '@/data/ids';
import { ProfileListRow } from '@/domain/people/ProfileListRow';
import { Box } from '@/kit/core/Box';
import { ProfileRoute } from '@/navigation/routes/people';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAuthUserId } from '@/state/session/session';
import { FollowButton } from './FollowButton';
import type { FollowList } from './useFollowList';

interface FollowRowProps {
  person: NonNullable<FollowList['people']>[number];
  onFollowingStatusChanged?: () => void;
}

/** Person in a list, with a button to follow them. */
export function FollowRow({ person, onFollowingStatusChanged }: FollowRowProps) {
  const navigation = useStackNavigation();
  const { userId, name, publicLocationName, squareAvatarURL, isFollowedByMe } = person;
  const isOwn = sameId(useAuthUserId(), userId);
  return (
    <Box cx={{ paddingHorizontal: 16 }}>
      <ProfileListRow
        name={name ?? ''}
        location={publicLocationName}
        avatarSrc={squareAvatarURL}
        onClick={() => navigation.navigate(ProfileRoute.PublicProfile, { userId: String(userId) })}
        action={
          !isOwn && (
            <FollowButton
              // The button belongs to one person, with what it is sending: rows are recycled.
              key={userId}
              userId={userId}
              following={Boolean(isFollowedByMe)}
              size="small"
              onFollowingStatusChanged={onFollowingStatusChanged}
            />
          )
        }
      />
    </Box>
  );
}
