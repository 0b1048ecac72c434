import type { PublicProfileQuery } from '@/graphql/generated/profiles';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { AvatarBadge } from '@/kit/core/avatar/AvatarBadge';
import { Box } from '@/kit/core/Box';
import { Ratings } from '@/kit/core/content/Ratings';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AVATAR_SIZE } from '@/kit/native/account/avatarSizes';

interface ReportUserHeaderProps {
  profile: NonNullable<PublicProfileQuery['publicProfile']>;
}

/** Picture, name and rating of the person who is reported. */
export function ReportUserHeader({ profile }: ReportUserHeaderProps) {
  const styles = useStyles();
  const { name, avatars, ratingSummary, isAutosDealer, isCertaloVerified } = profile;
  const badge = isAutosDealer ? 'motors' : isCertaloVerified ? 'certalo' : undefined;
  return (
    <Box cx={styles.root}>
      <AvatarBadge variant={badge} size={AVATAR_SIZE}>
        <Avatar src={avatars?.squareImage} size={AVATAR_SIZE} />
      </AvatarBadge>
      <Box cx={styles.texts}>
        <Text variant="primaryBody1" noWrap>
          {name}
        </Text>
        <Ratings rating={ratingSummary?.average ?? 0} total={ratingSummary?.count ?? 0} />
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), padding: spacing(2) },
  texts: { flex: 1, gap: spacing(0.5) },
}));
