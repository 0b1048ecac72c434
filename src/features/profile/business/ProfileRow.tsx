import { useBusinessAccountAnalytics } from '@/analytics/account/useBusinessAccountAnalytics';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { OpenURL } from '@/navigation/OpenURL';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';
import { MerchantBusinessInfo } from '../merchant/MerchantBusinessInfo';
import type { PublicProfile } from '../PublicProfile';
import { SeparatorWithPageMargin } from '../SeparatorWithPageMargin';
import { PublicDealerInfo } from './PublicDealerInfo';

/** Row with what a business is, and how to reach it. */
export function ProfileRow({ profile }: { profile: PublicProfile }) {
  const styles = useStyles();
  const { screenName } = useScreen();
  const { trackAddressClick, trackHoursClick, trackWebsiteClick } = useBusinessAccountAnalytics(screenName);
  const { navigateToWebView } = useWebViewNavigation();
  const { websiteLink, publicLocation, openingHours, profileFeatures } = profile;
  const canBeReached = websiteLink || publicLocation || openingHours;

  const openInMap = () => {
    trackAddressClick();
    const { latitude, longitude, name, formattedAddress } = publicLocation ?? {};
    const hasPoint = latitude && longitude;
    if (!hasPoint && !formattedAddress) return;
    // Maps find an address without its coordinates.
    const [lat, lng] = hasPoint ? [latitude, longitude] : [Number.NaN, Number.NaN];
    OpenURL.openLocationInMaps(lat, lng, name ?? '', formattedAddress || undefined);
  };
  const openWebsite = () => {
    if (!websiteLink) return;
    trackWebsiteClick();
    navigateToWebView({ url: websiteLink, title: websiteLink });
  };

  return (
    <Box cx={styles.root}>
      <PublicDealerInfo profile={profile} />
      {profileFeatures?.canViewBusinessInfoInProfilePage && canBeReached && (
        <Box cx={styles.info}>
          <MerchantBusinessInfo
            location={publicLocation}
            website={websiteLink}
            hours={openingHours}
            openInMap={openInMap}
            navigateToWebsite={openWebsite}
            onHoursClick={trackHoursClick}
          />
        </Box>
      )}
      <SeparatorWithPageMargin />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2), paddingBottom: spacing(2) },
  info: { paddingHorizontal: spacing(2) },
}));
