import { useIntl } from 'react-intl';
import { AccountScreenNames } from '@/analytics/account/accountNames';
import { useBusinessAccountAnalytics } from '@/analytics/account/useBusinessAccountAnalytics';
import { useTrackNoResults } from '@/analytics/search/useTrackNoResults';
import { useAction } from '@/frame/useAction';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasScreen } from '@/navigation/useHasScreen';
import { ProfileGrid } from '../items/ProfileGrid';
import { SellerItemsHeading } from '../items/SellerItemsHeading';
import { useSellerItems } from '../items/useSellerItems';
import { ProfileNavigationBar } from '../ProfileNavigationBar';
import type { PublicProfile } from '../PublicProfile';
import { MoreListingsRow } from './MoreListingsRow';
import { ProfileRow } from './ProfileRow';
import { ReviewRow } from './ReviewRow';

interface PublicProfileAutosDealerProps {
  profile: PublicProfile;
  /** Place from which people came to look at what else the business sells. */
  referrer?: Parameters<typeof useTrackNoResults>[0];
}

/** The page of a car dealer or another business. */
export function PublicProfileAutosDealer({ profile, referrer }: PublicProfileAutosDealerProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { screenName } = useScreen();
  const { trackAboutUsClick, trackReviewsClick, trackViewInventoryClick } =
    useBusinessAccountAnalytics(screenName);
  const hasInventory = useHasScreen(LDNavigableRoute.PublicProfileAutosDealerInventory);
  const items = useSellerItems(String(profile.userId));
  useTrackNoResults(referrer, items.listings ?? undefined, items.loadingFirstPage, screenName);
  const { canViewItemsFromThisSeller, canViewProfileBio, canViewStoreInventory } =
    profile.profileFeatures ?? {};

  const viewMoreItems = useAction(() => {
    trackViewInventoryClick();
    return items.loadMore();
  });
  const renderMoreItems = () => {
    if (canViewStoreInventory && hasInventory) return <MoreListingsRow profile={profile} />;
    if (!canViewItemsFromThisSeller || !items.hasMoreItems) return null;
    return (
      <Box cx={styles.more}>
        <Button variant="secondary" loading={viewMoreItems.loading} onClick={viewMoreItems.run}>
          {formatMessage(commonActions.viewMoreItems)}
        </Button>
      </Box>
    );
  };

  return (
    <>
      <ProfileNavigationBar profile={profile} screen={AccountScreenNames.PublicProfileBusiness} />
      <ProfileGrid
        header={
          <>
            <ProfileRow profile={profile} />
            {canViewItemsFromThisSeller && <SellerItemsHeading {...items} />}
          </>
        }
        items={canViewItemsFromThisSeller ? items.listings : undefined}
        footer={
          <>
            {renderMoreItems()}
            <ReviewRow
              bio={canViewProfileBio ? profile.bio : undefined}
              onBioClick={trackAboutUsClick}
              review={profile.reviews?.[0]}
              onReviewsClick={trackReviewsClick}
            />
          </>
        }
      />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ more: { padding: spacing(1, 2) } }));
