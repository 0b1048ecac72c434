import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import { AdBox } from '@/domain/ads/tracking/AdBox';
import { useAdImpressionHandlers } from '@/domain/ads/tracking/useAdImpressionHandlers';
import { AdTileType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { secureAddress } from '@/navigation/links/secureAddress';
import { callPixel } from '@/platform/network/pixel';
import type { AdsPostXOffer } from './AdsPostXProvider';
import { partnerOfferMessages as messages } from './partnerOffer.messages';

interface LDAdsPostXAdProps {
  adsPostXAd: AdsPostXOffer;
  /** A card for a dialog; else a banner for a page. */
  modalAd: boolean;
  onDeclined?: () => void;
  testId: string;
}

const LONGEST_LABEL = 12;

const shortened = (label: string | null | undefined, otherwise: string) =>
  (label?.length ?? 0) > LONGEST_LABEL ? otherwise : label;

/** One offer of a partner: its page opens over the app, and the partner hears who isn't interested. */
export function LDAdsPostXAd({ adsPostXAd, modalAd, onDeclined, testId }: LDAdsPostXAdProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { showInBrowser } = useInAppBrowser();
  const { screenName } = useScreen();
  const { handleAdClickTracking } = useAdImpressionHandlers();
  const [isDeclined, setIsDeclined] = useState(false);
  const { offer } = adsPostXAd;
  if (!offer || isDeclined) return null;
  const payload = { trackableAd: { ...adsPostXAd, tileType: AdTileType.AdsPostXAd }, screenName };

  function open(address: string | null) {
    const url = secureAddress(address);
    if (url) void showInBrowser(url);
  }

  function accept() {
    handleAdClickTracking(payload);
    open(offer?.clickUrl ?? null);
  }

  function decline() {
    const beacon = secureAddress(offer?.beacons?.noThanksClick);
    if (beacon) callPixel(beacon).catch(() => undefined);
    setIsDeclined(true);
    onDeclined?.();
  }

  const buttons = (
    <Box cx={styles.buttons}>
      <Button variant="primary" size="small" onClick={accept}>
        {shortened(offer.ctaYes, formatMessage(messages.yes))}
      </Button>
      <Button variant="flat" size="small" onClick={decline}>
        {shortened(offer.ctaNo, formatMessage(messages.no))}
      </Button>
    </Box>
  );

  if (!modalAd) {
    return (
      <AdBox payload={payload} cx={styles.banner} testId={testId}>
        <Image src={offer.image} alt="adspostximage" resizeMode="contain" ratio={1} cx={styles.thumbnail} />
        <Box cx={styles.texts}>
          <Text variant="tertiaryBody1" noWrap>
            {offer.title}
          </Text>
          <Text variant="tertiaryBody2" color="secondary" numberOfLines={2}>
            {offer.description}
          </Text>
          {buttons}
        </Box>
      </AdBox>
    );
  }
  return (
    <AdBox payload={payload} cx={styles.root} testId={testId}>
      <Text component="h2" variant="h4" align="center" numberOfLines={2}>
        {offer.title}
      </Text>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <Image src={offer.image} alt="adspostximage" resizeMode="contain" ratio={1} cx={styles.picture} />
        <Text variant="secondaryBody2" align="center">
          {offer.description}
        </Text>
      </ScrollView>
      {offer.perkswallLabel && offer.perkswallUrl && (
        <Button variant="flat" size="small" onClick={() => open(offer.perkswallUrl)}>
          {offer.perkswallLabel}
        </Button>
      )}
      {buttons}
    </AdBox>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flex: 1, alignItems: 'center', gap: spacing(1), paddingHorizontal: spacing(2) },
  scroll: { flex: 1, alignSelf: 'stretch' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(2) },
  banner: {
    flexDirection: 'row',
    gap: spacing(2),
    padding: spacing(2),
    backgroundColor: palette.common.quartz,
  },
  thumbnail: { width: 48 },
  texts: { flex: 1 },
  picture: { width: spacing(12) },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: spacing(3) },
}));
