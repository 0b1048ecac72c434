import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { readDay } from '@/config/format/readDay';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { AvatarBadge } from '@/kit/core/avatar/AvatarBadge';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AVATAR_SIZE_LARGE } from '@/kit/native/account/avatarSizes';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { CertaloMember } from '../CertaloMember';
import { FollowerStatsRow } from '../follow/FollowerStatsRow';
import { ProfileStars } from '../ProfileStars';
import type { PublicProfile } from '../PublicProfile';
import { joinedMessage, profileMessages as messages } from '../profile.messages';

/** Picture and name of a person, with the most important facts about them. */
export function PublicUserInfo({ profile }: { profile: PublicProfile }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { avatars, avatarBadges, notActive } = profile;
  const photoUri = avatars?.xlImage;
  const name = profile.name ?? '';
  const picture = (
    <AvatarBadge userBadges={avatarBadges} size={AVATAR_SIZE_LARGE}>
      <Avatar src={photoUri} alt={photoUri ? undefined : name} size={AVATAR_SIZE_LARGE} />
    </AvatarBadge>
  );
  const joined = LDDateFormatter.formatToMonthAndYear(readDay(profile.dateJoined));

  return (
    <Box cx={styles.root}>
      <Box cx={[styles.person, notActive && styles.closed]}>
        {photoUri ? (
          <ButtonBase
            aria-label={formatMessage(messages.viewPhoto)}
            onClick={() =>
              LDNavigation.navigateToRoute(LDNavigableRoute.ProfileAvatar, { avatarUri: photoUri, alt: name })
            }
          >
            {picture}
          </ButtonBase>
        ) : (
          picture
        )}
        <Box cx={styles.texts}>
          <Text component="h1" variant="h4" testId="public-profile.name">
            {name}
          </Text>
          {profile.isCertaloVerified && <CertaloMember />}
          {joined && (
            <Text variant="secondaryBody2" testId="public-profile.joined-date">
              {formatMessage(joinedMessage, { date: joined })}
            </Text>
          )}
          {profile.publicLocationName && <Text variant="secondaryBody2">{profile.publicLocationName}</Text>}
          <ProfileStars profile={profile} />
        </Box>
      </Box>
      <FollowerStatsRow profile={profile} />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2), padding: spacing(1, 2, 2) },
  person: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing(2) },
  closed: { alignItems: 'flex-start' },
  texts: { flex: 1, gap: spacing(0.5) },
}));
