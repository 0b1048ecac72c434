import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { InfoOutlined } from '@/kit/core/icons/InfoOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { secureAddress } from '@/navigation/links/secureAddress';
import { adMessages as messages } from '../ad.messages';
import { AdBox } from '../tracking/AdBox';
import { useAdImpressionHandlers } from '../tracking/useAdImpressionHandlers';
import { type CustomNativeAdRecord, toTrackableAd } from './nativeAd';
import { getTemplateInfo, parsePictureUrl } from './templateInfo';

const LONGEST_SELLER = 12;

const shorten = (name = '') => (name.length > LONGEST_SELLER ? `${name.slice(0, LONGEST_SELLER)}...` : name);

const line = { variant: 'tertiaryBody2', noWrap: true } as const;

/** A car of a dealer outside the marketplace. */
export function VehicleListingAd({ ad, testId }: { ad: CustomNativeAdRecord; testId: string }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { screenName } = useScreen();
  const { showInBrowser } = useInAppBrowser();
  const { handleAdClickTracking, handleInAppClickReturnUrl } = useAdImpressionHandlers();
  const car = getTemplateInfo(ad.templateData);
  const payload = { trackableAd: toTrackableAd(ad), screenName };

  async function open() {
    handleAdClickTracking(payload);
    const page = secureAddress(ad.clickThroughUrl);
    if (!page) return;
    await showInBrowser(page);
    handleInAppClickReturnUrl(payload.trackableAd);
  }
  return (
    <AdBox payload={payload} cx={styles.root} testId={testId}>
      <ButtonBase onClick={() => void open()} cx={styles.root} testId={`${testId}-buttonBase`}>
        <Box cx={styles.picture}>
          <Image src={parsePictureUrl(car.image)} cx={styles.image} />
          {car.condition && (
            <Box cx={styles.condition} testId={`${testId}.condition`}>
              <Text {...line}>{car.condition}</Text>
            </Box>
          )}
        </Box>
        <Box cx={styles.facts}>
          <Text variant="secondaryBody1" noWrap>
            {car.title}
          </Text>
          <Text variant="secondaryBody2" noWrap>
            {car.price}
          </Text>
          <Box cx={styles.ends}>
            <Text {...line}>{shorten(car.sellerName)}</Text>
            <Text {...line}>{car.mileage}</Text>
          </Box>
          {car.disclaimerText && (
            <Box cx={styles.disclaimer} testId={`${testId}.disclaimerText`}>
              <InfoOutlined cx={styles.icon} />
              <Text {...line}>{car.disclaimerText}</Text>
            </Box>
          )}
          <Text {...line} color="secondary" align="right">
            {car.sponsoredLabel ?? formatMessage(messages.sponsored)}
          </Text>
        </Box>
      </ButtonBase>
    </AdBox>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { width: '100%', height: '100%' },
  picture: { flex: 1 },
  image: { width: '100%', height: '100%' },
  condition: {
    position: 'absolute',
    left: spacing(0.75),
    bottom: spacing(0.75),
    paddingHorizontal: spacing(1),
    borderRadius: shape.borderRadiusPill,
    backgroundColor: palette.background.default,
  },
  facts: { padding: spacing(0.5) },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(0.5) },
  disclaimer: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  icon: { width: 14, height: 14 },
}));
