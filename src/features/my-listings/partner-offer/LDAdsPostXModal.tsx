import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Carousel } from '@/kit/core/carousel/Carousel';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { DialogLayer } from '@/kit/core/dialog/DialogLayer';
import { useInternalOpenCloseStateTransition } from '@/kit/core/dialog/useInternalOpenCloseStateTransition';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDIndicatorDots } from '@/kit/native/LDIndicatorDots';
import { useAdsPostXProvider } from './AdsPostXProvider';
import { LDAdsPostXAd } from './LDAdsPostXAd';
import { partnerOfferMessages as messages } from './partnerOffer.messages';

const TEST_ID = 'AdsPostXModal';
const SHARE_OF_WINDOW = 0.8;
const HEIGHT = 440;
/** Height of the offers, without the close button above and the dots below. */
const CAROUSEL_HEIGHT = HEIGHT - 88;

/** Thanks a seller with offers of partners. They wait while another screen lies over this one. */
export function LDAdsPostXModal() {
  const isFocused = useIsFocused();
  return isFocused ? <Offers /> : null;
}

function Offers() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { adsPostXAds, showModal, dismissAdsPostXAds, removeAdsPostXAd } = useAdsPostXProvider();
  const open = showModal && Boolean(adsPostXAds?.length);
  const { internalOpen, internalState, transition } = useInternalOpenCloseStateTransition(open, adsPostXAds);
  const ads = internalState ?? [];

  // Whatever becomes of the offers, people begin at the first.
  const [selection, setSelection] = useState({ ads: adsPostXAds, index: 0 });
  const selectedIndex = selection.ads === adsPostXAds ? selection.index : 0;

  if (!internalOpen) return null;
  return (
    <DialogLayer
      isOpen={open}
      transition={transition}
      onLeave={dismissAdsPostXAds}
      aria-label={formatMessage(messages.offers)}
      cx={[styles.card, { width: width * SHARE_OF_WINDOW }]}
      testId={TEST_ID}
    >
      <IconButton
        aria-label={formatMessage(commonActions.close)}
        onClick={dismissAdsPostXAds}
        cx={styles.close}
        testId={`${TEST_ID}.close`}
      >
        <CloseOutlined fontSize="small" />
      </IconButton>
      <Carousel
        // The carousel can't follow a changing number of slides: it begins anew.
        key={ads.length}
        width={width * SHARE_OF_WINDOW}
        selectedIndex={selectedIndex}
        onSelect={(index) => setSelection({ ads: adsPostXAds, index })}
        height={CAROUSEL_HEIGHT}
      >
        {ads.map((ad, index) => (
          <LDAdsPostXAd
            key={ad.ldAdId ?? index}
            adsPostXAd={ad}
            modalAd
            onDeclined={() => removeAdsPostXAd(index)}
            testId={`${TEST_ID}.${index}`}
          />
        ))}
      </Carousel>
      <Box cx={styles.dots}>
        {ads.length > 1 && <LDIndicatorDots count={ads.length} selectedIndex={selectedIndex} />}
      </Box>
    </DialogLayer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  card: { height: HEIGHT },
  close: { alignSelf: 'flex-end' },
  dots: { height: spacing(5) },
}));
