import type { LocalEventDetailsFragment } from '@/graphql/generated/events';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { AvatarBadge } from '@/kit/core/avatar/AvatarBadge';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ProfileRoute } from '@/navigation/routes/people';
import { useStackNavigation } from '@/navigation/useStackNavigation';

const AVATAR_SIZE = 48;

interface LocalEventOwnerProfileRowProps {
  ownerProfile: NonNullable<LocalEventDetailsFragment['ownerProfile']>;
  testId?: string;
}

/** Row with the person who has posted the event. */
export function LocalEventOwnerProfileRow({
  ownerProfile: { userId, name, location, lastActive, avatars, avatarBadges },
  testId = 'LocalEventOwnerProfileRow',
}: LocalEventOwnerProfileRowProps) {
  const styles = useStyles();
  const { navigate } = useStackNavigation();
  return (
    <ButtonBase
      onClick={() => navigate(ProfileRoute.PublicProfile, { userId: String(userId) })}
      cx={styles.root}
      testId={testId}
    >
      <AvatarBadge userBadges={avatarBadges} size={AVATAR_SIZE}>
        <Avatar size={AVATAR_SIZE} src={avatars?.squareImage} alt={name ?? undefined} />
      </AvatarBadge>
      <Box cx={styles.texts}>
        {name && <Text variant="primaryBody1">{name}</Text>}
        {location?.publicName && <Text variant="secondaryBody2">{location.publicName}</Text>}
        {lastActive && (
          <Text variant="tertiaryBody2" color="secondary">
            {lastActive}
          </Text>
        )}
      </Box>
      <ChevronRightOutlined />
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  texts: { flex: 1 },
}));
