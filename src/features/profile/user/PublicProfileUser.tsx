import { AccountScreenNames } from '@/analytics/account/accountNames';
import { useTrackNoResults } from '@/analytics/search/useTrackNoResults';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { ProfileGrid } from '../items/ProfileGrid';
import { SellerItemsHeading } from '../items/SellerItemsHeading';
import { useSellerItems } from '../items/useSellerItems';
import { ProfileNavigationBar } from '../ProfileNavigationBar';
import type { PublicProfile } from '../PublicProfile';
import { PublicUserInfo } from './PublicUserInfo';
import { VerificationsAndCompliments } from './VerificationsAndCompliments';

interface PublicProfileUserProps {
  userProfile: PublicProfile;
  /** Place from which people came to look at what else the person sells. */
  referrer?: Parameters<typeof useTrackNoResults>[0];
}

const PAGE = 20;

/** The page of somebody who isn't a business. */
export function PublicProfileUser({ userProfile, referrer }: PublicProfileUserProps) {
  const { screenName } = useScreen();
  const items = useSellerItems(String(userProfile.userId), PAGE);
  useTrackNoResults(referrer, items.listings ?? undefined, items.loadingFirstPage, screenName);
  return (
    <>
      <ProfileNavigationBar profile={userProfile} screen={AccountScreenNames.PublicProfileUser} />
      <ProfileGrid
        header={
          <>
            <PublicUserInfo profile={userProfile} />
            <VerificationsAndCompliments profile={userProfile} />
            <SellerItemsHeading {...items} />
          </>
        }
        items={items.listings}
        hasMoreItems={items.hasMoreItems}
        loadMore={items.loadMore}
      />
    </>
  );
}
