import { type AccountScreenNames, PublicProfileScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { OpenURL } from '@/navigation/OpenURL';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';
import { PublicAutosDealerAboutSection } from '../business/PublicAutosDealerAboutSection';
import { SeparatorWithPageMargin } from '../SeparatorWithPageMargin';
import { MerchantBusinessInfo } from './MerchantBusinessInfo';
import { MerchantContact } from './MerchantContact';
import { type Merchant, MerchantInfo } from './MerchantInfo';

const {
  trackBusinessAddressClick,
  trackBusinessShowHoursClick,
  trackBusinessShowMoreClick,
  trackBusinessWebsiteClick,
} = LDAccountAnalyticsController;

interface MerchantDetailsProps {
  profile: Merchant;
  /** Name of this kind of store in analytics. */
  screen: AccountScreenNames;
}

/** All that a store tells about itself. */
export function MerchantDetails({ profile, screen }: MerchantDetailsProps) {
  const styles = useStyles();
  const { navigateToWebView } = useWebViewNavigation();
  const { businessInfo, description, emailAddress, phoneNumber } = profile;
  const { publicLocation: location, openingHours } = businessInfo ?? {};
  const website = profile.websites?.[0]?.url;
  const canBeReached = phoneNumber || emailAddress;

  const openInMap = () => {
    if (!location?.formattedAddress) return;
    trackBusinessAddressClick(screen);
    // Coordinates aren't needed: the map finds the address.
    OpenURL.openLocationInMaps(Number.NaN, Number.NaN, location.name ?? '', location.formattedAddress);
  };
  const openWebsite = () => {
    if (!website) return;
    trackBusinessWebsiteClick(screen);
    navigateToWebView({ url: website, title: website });
  };

  return (
    <Box cx={styles.root}>
      <MerchantInfo profile={profile} />
      {canBeReached && <MerchantContact phoneNumber={phoneNumber} emailAddress={emailAddress} />}
      {(website || location || openingHours) && (
        <Box cx={styles.info}>
          <MerchantBusinessInfo
            location={location}
            website={website}
            hours={openingHours}
            openInMap={openInMap}
            navigateToWebsite={openWebsite}
            trackClickEvent={(element) => trackBusinessShowHoursClick(element, screen)}
          />
        </Box>
      )}
      {canBeReached && <SeparatorWithPageMargin />}
      {description && (
        <>
          <PublicAutosDealerAboutSection
            bio={description}
            onExpand={() => trackBusinessShowMoreClick(PublicProfileScreenElement.SeeMore, screen)}
            onCollapse={() => trackBusinessShowMoreClick(PublicProfileScreenElement.SeeLess, screen)}
          />
          <SeparatorWithPageMargin />
        </>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2), paddingBottom: spacing(2) },
  info: { paddingHorizontal: spacing(2) },
}));
