import { sameId } from '@/data/ids';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AVATAR_SIZE } from '@/kit/native/account/avatarSizes';
import { LDClickableOpacity } from '@/kit/native/LDClickableOpacity';
import { ProfileRoute } from '@/navigation/routes/people';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAuthUserId } from '@/state/session/session';
import { FollowButton } from './FollowButton';
import type { FollowList } from './useFollowList';

interface FollowRowProps {
  person: NonNullable<FollowList['people']>[number];
  onFollowingStatusChanged?: () => void;
}

/** Somebody in a list, and whether one follows them. */
export function FollowRow({ person, onFollowingStatusChanged }: FollowRowProps) {
  const styles = useStyles();
  const navigation = useStackNavigation();
  const { userId, name, publicLocationName, squareAvatarURL, isFollowedByMe } = person;
  const isOwn = sameId(useAuthUserId(), userId);
  return (
    <Box cx={styles.root}>
      <LDClickableOpacity
        style={styles.person}
        onClick={() => navigation.navigate(ProfileRoute.PublicProfile, { userId: String(userId) })}
      >
        <Avatar src={squareAvatarURL} size={AVATAR_SIZE} />
        <Box cx={styles.texts}>
          <Text noWrap>{name}</Text>
          <Text variant="tertiaryBody2" noWrap>
            {publicLocationName}
          </Text>
        </Box>
      </LDClickableOpacity>
      {!isOwn && (
        <FollowButton
          // What is being sent belongs to the person, and rows are recycled.
          key={userId}
          userId={userId}
          following={Boolean(isFollowedByMe)}
          size="small"
          onFollowingStatusChanged={onFollowingStatusChanged}
        />
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), paddingHorizontal: spacing(2) },
  person: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingVertical: spacing(2),
  },
  texts: { flex: 1, minWidth: 0 },
}));
