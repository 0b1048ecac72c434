import { useIntl } from 'react-intl';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { useSharedList } from '@/frame/useSharedList';
import type { PublicProfileMerchantQuery } from '@/graphql/generated/merchants';
import { PUBLIC_PROFILE_USER_RELATIONSHIP_QUERY } from '@/graphql/generated/profiles';
import { MerchantFeature } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Ratings } from '@/kit/core/content/Ratings';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountProfileAvatar } from '@/kit/native/account/AccountProfileAvatar';
import { getUsersReview } from '@/kit/native/profile/userReviews';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useHasAuthTokens } from '@/state/session/session';
import { UnblockButton } from '../follow/UnblockButton';
import { merchantMessages as messages } from './merchant.messages';

export type Merchant = NonNullable<PublicProfileMerchantQuery['publicMerchantProfile']>;

/** Picture, name, place and rating of a store, at a glance. */
export function MerchantInfo({ profile }: { profile: Merchant }) {
  const styles = useStyles();
  const { average, count } = getUsersReview(profile);
  const { avatar, storeName, features, notActive, businessInfo, legacyUserOwner } = profile;
  const place = businessInfo?.publicLocation?.formattedLocationName;
  const isAdvertiser = Boolean(features?.includes(MerchantFeature.LocalDisplayAds));
  const badges = !notActive && {
    isMerchant: Boolean(features?.includes(MerchantFeature.ECommerceSeller)),
    isLocalBusiness: isAdvertiser,
  };
  return (
    <Box cx={styles.root}>
      <Box cx={styles.store}>
        <AccountProfileAvatar avatarUri={avatar?.large?.url ?? ''} {...badges} />
        <Box cx={styles.texts}>
          <Text component="h1" variant="h4">
            {storeName}
          </Text>
          {place && <Text variant="secondaryBody2">{place}</Text>}
          {count > 0 && <Ratings rating={average} total={count} />}
          {!notActive && <SellerKind isAdvertiser={isAdvertiser} />}
        </Box>
      </Box>
      {!notActive && legacyUserOwner ? <WayBack userId={legacyUserOwner} storeName={storeName} /> : null}
    </Box>
  );
}

function SellerKind({ isAdvertiser }: { isAdvertiser: boolean }) {
  const { formatMessage } = useIntl();
  const { LocalAdvertising } = useSettingsWebViewLinks();
  if (!isAdvertiser) return <Text variant="secondaryBody2">{formatMessage(messages.proSeller)}</Text>;
  const text = formatMessage(messages.advertiser);
  return (
    <Link variant="secondaryBody2" onClick={() => LDCommonNavs.presentWebView(LocalAdvertising, text)}>
      {text}
    </Link>
  );
}

/** Button to unblock the store's owner, for people who have blocked them. */
function WayBack({ userId, storeName }: { userId: number; storeName: string | null }) {
  const relationship = useSharedList(PUBLIC_PROFILE_USER_RELATIONSHIP_QUERY, {
    variables: { userId },
    skip: !useHasAuthTokens(),
  });
  if (!relationship.data?.userRelationship?.blocked) return null;
  return (
    <Box cx={{ flexDirection: 'row' }}>
      <UnblockButton userId={userId} storeName={storeName} onUnblocked={relationship.refetch} />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2), padding: spacing(2, 2, 0) },
  store: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  texts: { flex: 1, minWidth: 0, gap: spacing(0.5) },
}));
