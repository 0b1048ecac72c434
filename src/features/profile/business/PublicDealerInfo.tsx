import { useIntl } from 'react-intl';
import { useGBBTierConfigEnabled } from '@/config/experiments/features';
import { formatPhoneNumber } from '@/config/format/phone';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { AvatarBadge } from '@/kit/core/avatar/AvatarBadge';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AVATAR_SIZE_LARGE } from '@/kit/native/account/avatarSizes';
import { LDPhoneIcon } from '@/kit/native/icons/LDPhoneIcon';
import { LDButton } from '@/kit/native/LDButton';
import { CertaloMember } from '../CertaloMember';
import { FollowerStatsRow } from '../follow/FollowerStatsRow';
import { ProfileStars } from '../ProfileStars';
import type { PublicProfile } from '../PublicProfile';
import { businessMessages as messages } from './business.messages';
import { useCallBusiness } from './useCallBusiness';

function getSellerKind({ isSubPrimeDealer, isAutosDealer, isBusinessAccount }: PublicProfile) {
  if (isSubPrimeDealer) return messages.subPrimeDealer;
  if (isAutosDealer) return messages.dealer;
  return isBusinessAccount ? messages.localBusiness : undefined;
}

/** Picture, name and phone of a business, at a glance. */
export function PublicDealerInfo({ profile }: { profile: PublicProfile }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { isGBBTierConfigEnabled } = useGBBTierConfigEnabled();
  const callBusiness = useCallBusiness();
  const { avatars, avatarBadges, isAutosDealer, profileFeatures } = profile;
  const phoneNumber = profile.c2cPhoneNumber?.nationalNumber;
  const takesCalls = !isGBBTierConfigEnabled || profileFeatures?.canClickToCall;
  const kind = getSellerKind(profile);
  return (
    <Box cx={styles.root}>
      <Box cx={[styles.business, isAutosDealer && styles.ribboned]}>
        <AvatarBadge userBadges={avatarBadges} size={AVATAR_SIZE_LARGE}>
          <Avatar src={avatars?.xlImage} alt={profile.name ?? undefined} size={AVATAR_SIZE_LARGE} />
        </AvatarBadge>
        <Box cx={styles.texts}>
          <Text component="h1" variant="h4" testId="public-profile.name">
            {profile.name}
          </Text>
          {!isAutosDealer && profile.isCertaloVerified && <CertaloMember />}
          {profile.publicLocationName && <Text variant="secondaryBody2">{profile.publicLocationName}</Text>}
          <ProfileStars profile={profile} />
          {kind && <Text variant="secondaryBody2">{formatMessage(kind)}</Text>}
        </Box>
      </Box>
      {!isAutosDealer && <FollowerStatsRow profile={profile} />}
      {takesCalls && phoneNumber && (
        <LDButton
          title={formatPhoneNumber(phoneNumber) || phoneNumber}
          icon={LDPhoneIcon}
          onClick={() => callBusiness(phoneNumber)}
        />
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2), padding: spacing(2, 2, 0) },
  business: { flexDirection: 'row', gap: spacing(2) },
  /** A dealer's badge hangs below the picture. */
  ribboned: { paddingBottom: spacing(2) },
  texts: { flex: 1, gap: spacing(0.5) },
}));
