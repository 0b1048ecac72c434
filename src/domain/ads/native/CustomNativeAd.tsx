import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { ProfileRoute } from '@/navigation/routes/people';
import { BUSINESS_HEIGHT, getCustomNativeAdColumnSpan, TITLE_HEIGHT } from '../adTileSizes';
import { AdBox } from '../tracking/AdBox';
import { useAdImpressionHandlers } from '../tracking/useAdImpressionHandlers';
import { AdvertiserRow } from './AdvertiserRow';
import { CustomNativeAdTile } from './CustomNativeAdTile';
import { type CustomNativeAdRecord, toTrackableAd } from './nativeAd';
import { getTemplateInfo, type NativeListingTile, parseListingTiles } from './templateInfo';

interface CustomNativeAdProps {
  ad: CustomNativeAdRecord;
  isMotorsPLA?: boolean;
  testId: string;
}

/** A seller of the marketplace with some of their listings: six things, or two cars. */
export function CustomNativeAd({ ad, isMotorsPLA = false, testId }: CustomNativeAdProps) {
  const styles = useStyles();
  const { screenName } = useScreen();
  const { navigateToItemDetail } = useItemDetailNavigation();
  const { handleAdClickTracking } = useAdImpressionHandlers();
  const advertiser = getTemplateInfo(ad.templateData);
  const payload = {
    // Listings open inside the app: there is no page to return from, and presses on two of them are two.
    trackableAd: {
      ...toTrackableAd(ad),
      viewableImpressionUrls: undefined,
      clickReturnUrl: undefined,
      adSettings: undefined,
    },
    screenName,
  };
  const userId = ad.clickThroughUrl?.split('/').at(-1);

  const openListing = ({ listingId, listingTitle, imageUrl }: NativeListingTile) => {
    if (!listingId) return;
    handleAdClickTracking({ ...payload, queryParams: { cta_resource_id: listingId } });
    navigateToItemDetail({
      listingId,
      originScreenName: screenName,
      prefillListingTile: { listingId, title: listingTitle, image: imageUrl ? { url: imageUrl } : undefined },
    });
  };
  const openAdvertiser = () => {
    if (!userId) return;
    handleAdClickTracking(payload);
    LDNavigation.navigateToRoute(ProfileRoute.PublicProfile, { userId });
  };
  return (
    <AdBox payload={payload} cx={styles.root} testId={testId}>
      <Box cx={styles.header}>
        <Text variant="h5" component="h2" noWrap cx={styles.title}>
          {advertiser.title}
        </Text>
        <Text variant="tertiaryBody2" color="secondary">
          {advertiser.adLabel}
        </Text>
      </Box>
      <Box cx={styles.tiles}>
        {parseListingTiles(advertiser.listingTiles).map((tile, index) => (
          <CustomNativeAdTile
            key={tile.listingId ?? index}
            listingTile={tile}
            columnSpan={getCustomNativeAdColumnSpan(ad.templateId)}
            isMotorsPLA={isMotorsPLA}
            onClick={() => openListing(tile)}
            testId={`custom-native-tile${index}`}
          />
        ))}
      </Box>
      <Box cx={styles.footer}>
        <AdvertiserRow
          advertiser={advertiser}
          isMotorsPLA={isMotorsPLA}
          onClick={openAdvertiser}
          testId={testId}
        />
      </Box>
    </AdBox>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.common.limestone,
  },
  header: {
    height: TITLE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(1),
    paddingHorizontal: spacing(1),
  },
  title: { flexShrink: 1 },
  tiles: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
  footer: { height: BUSINESS_HEIGHT, justifyContent: 'center', paddingHorizontal: spacing(1) },
}));
