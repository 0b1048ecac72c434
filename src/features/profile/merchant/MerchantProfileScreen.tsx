import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { AccountScreenNames } from '@/analytics/account/accountNames';
import { LDScreen } from '@/frame/LDScreen';
import { usePublicProfileMerchantQuery } from '@/graphql/generated/merchants';
import { MerchantFeature } from '@/graphql/generated/schema';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ProfileGrid } from '../items/ProfileGrid';
import { SellerItemsHeading } from '../items/SellerItemsHeading';
import { MissingProfile } from '../MissingProfile';
import { ProfileNavigationBar } from '../ProfileNavigationBar';
import { profileMessages } from '../profile.messages';
import { MerchantDetails } from './MerchantDetails';
import type { Merchant } from './MerchantInfo';
import { useMerchantItems } from './useMerchantItems';
import { useShareMerchantUser } from './useShareMerchantUser';

interface MerchantProfileParams {
  uuid: string;
  /** The name that the store has chosen for its link. */
  vanityMerchantId: string;
}

/** The page of a store that sells by parcel, or advertises here. */
export function MerchantProfileScreen() {
  const { formatMessage } = useIntl();
  const variables = useRouteParams<MerchantProfileParams>();
  const { data, loading, error, refetch } = usePublicProfileMerchantQuery({
    variables: { uuid: variables.uuid, vanityMerchantId: variables.vanityMerchantId },
    skip: !variables.uuid && !variables.vanityMerchantId,
    fetchPolicy: 'cache-and-network',
  });
  const profile = data?.publicMerchantProfile;
  const isClosed = Boolean(profile?.notActive);

  useEffect(() => {
    if (!isClosed) return;
    const title = formatMessage(profileMessages.removedUserTitle);
    const message = formatMessage(profileMessages.removedUserMessage);
    LDCommonNavs.presentError({ ldException: { title, message } });
  }, [isClosed, formatMessage]);

  return (
    <LDScreen safeAreaMode="top" screenName="MerchantProfileScreen">
      {profile ? (
        <Store profile={profile} />
      ) : (
        <MissingProfile
          loading={loading}
          error={error}
          refetch={() => refetch()}
          baseTestID="merchant-profile-screen.loadingMore"
        />
      )}
    </LDScreen>
  );
}

function Store({ profile }: { profile: Merchant }) {
  const { id, features, legacyUserOwner, notActive } = profile;
  const { shareUser } = useShareMerchantUser();
  const sellsHere = Boolean(features?.includes(MerchantFeature.ECommerceSeller)) && !notActive;
  const items = useMerchantItems(id, !sellsHere);
  const screen = features?.includes(MerchantFeature.LocalDisplayAds)
    ? AccountScreenNames.PublicProfileBusiness
    : AccountScreenNames.PublicProfileMerchant;
  return (
    <>
      <ProfileNavigationBar
        profile={{ userId: legacyUserOwner, notActive }}
        screen={screen}
        share={() => shareUser(id)}
      />
      <ProfileGrid
        header={
          <>
            <MerchantDetails profile={profile} screen={screen} />
            {sellsHere && <SellerItemsHeading {...items} />}
          </>
        }
        items={sellsHere ? items.listings : undefined}
        hasMoreItems={items.hasMoreItems}
        loadMore={items.loadMore}
      />
    </>
  );
}
