import { useIntl } from 'react-intl';
import type { User } from '@/domain/session/AuthUserProvider';
import { Box } from '@/kit/core/Box';
import { Ratings } from '@/kit/core/content/Ratings';
import { CertaloVerificationBadge } from '@/kit/core/icons/CertaloVerificationBadge';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { kitProfileMessages } from '@/kit/native/profile/profile.messages';
import { getUsersReview } from '@/kit/native/profile/userReviews';
import { FollowCounts } from './FollowCounts';
import { headerMessages as messages } from './header.messages';

interface NameAndRatingProps {
  userInfo: User;
  baseTestID?: string;
}

export function NameAndRating({ userInfo, baseTestID = 'NameAndRating' }: NameAndRatingProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { profile } = userInfo;
  const { average, count } = getUsersReview(profile);
  return (
    <Box cx={styles.root} testId={baseTestID}>
      <Text component="h2" variant="primaryBody1">
        {profile?.firstName ?? ''}
      </Text>
      {profile?.isCertaloVerified && (
        <Box cx={styles.badge}>
          <CertaloVerificationBadge cx={styles.badgeIcon} />
          <Text variant="secondaryBody2">{formatMessage(messages.certaloMember)}</Text>
        </Box>
      )}
      {Boolean(profile?.publicLocationName) && (
        <Text variant="secondaryBody2" color="secondary">
          {profile?.publicLocationName}
        </Text>
      )}
      {profile?.isAutosDealer ? (
        <Box cx={styles.reviews}>
          <Ratings rating={average} />
          <Text variant="tertiaryBody2" color="secondary">
            {`(${formatMessage(kitProfileMessages.googleReviews)})`}
          </Text>
        </Box>
      ) : (
        <Ratings rating={average} total={count} />
      )}
      {profile && <FollowCounts userId={String(userInfo.id)} profile={profile} />}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flex: 1, minWidth: 0, gap: spacing(0.5) },
  badge: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  reviews: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  badgeIcon: { width: 16, height: 16, color: palette.primary.main },
}));
