import { StyleSheet } from 'react-native';
import { getTemplateInfo } from '@/domain/ads/native/templateInfo';
import { useAdImpressionHandlers } from '@/domain/ads/tracking/useAdImpressionHandlers';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { secureAddress } from '@/navigation/links/secureAddress';
import { OS } from '@/platform/device/os';
import { type Offer, toOfferPayload } from './offer';

/** What a business offers, and the way to it. One with a wide picture stands out. */
export function OfferWallOffer({ offer }: { offer: Offer }) {
  const styles = useStyles();
  const { showInBrowser } = useInAppBrowser();
  const { handleAdClickTracking, handleInAppClickReturnUrl } = useAdImpressionHandlers();
  const { heroImageUrl, imageUrl, title, description, ctaYes } = getTemplateInfo(offer.templateData);
  const payload = toOfferPayload(offer);
  const text = heroImageUrl ? styles.onPicture : undefined;

  async function open() {
    handleAdClickTracking(payload);
    const page = secureAddress(offer.clickThroughUrl);
    if (!page) return;
    await showInBrowser(page);
    if (OS === 'ios') handleInAppClickReturnUrl(payload.trackableAd);
  }
  return (
    <Box cx={[styles.root, !heroImageUrl && styles.card]} testId={payload.screenName}>
      {heroImageUrl && (
        <>
          <Image src={heroImageUrl} cx={StyleSheet.absoluteFill} />
          <Box cx={[StyleSheet.absoluteFill, styles.veil]} />
        </>
      )}
      <Box cx={styles.head}>
        <Image src={imageUrl} variant="rounded" cx={styles.logo} />
        <Text variant="primaryBody1" component="h3" cx={[styles.title, text]}>
          {title}
        </Text>
      </Box>
      <Text variant="h6" cx={text}>
        {description}
      </Text>
      <Button
        variant={heroImageUrl ? 'primary' : 'secondary'}
        fullWidth
        onClick={() => void open()}
        testId={`${payload.screenName}.cta`}
      >
        {ctaYes}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ palette: { common }, spacing, shape }) => ({
  root: {
    gap: spacing(1),
    marginHorizontal: spacing(2),
    marginBottom: spacing(1.5),
    padding: spacing(2),
    borderRadius: shape.borderRadius,
    overflow: 'hidden',
  },
  card: { borderWidth: 1, borderColor: common.limestone },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  logo: { width: 48, height: 48 },
  title: { flexShrink: 1 },
  onPicture: { color: common.alwaysLight },
}));
