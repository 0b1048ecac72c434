import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { hasInterstitialAdShownVar } from '@/domain/ads/manager/adState';
import type { AdModule } from '@/domain/ads/modules/adModules';
import { trackInterstitialClosed, trackInterstitialShown } from '@/domain/ads/tracking/adUiEvents';
import { useAdImpressionHandlers } from '@/domain/ads/tracking/useAdImpressionHandlers';
import { DEFAULT_SETTINGS } from '@/domain/ads/tracking/visibilitySettings';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { FastList } from '@/kit/core/list/FastList';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { OfferWallOffer } from './OfferWallOffer';
import { getOffers, type Offer, toOfferPayload } from './offer';

interface OfferWallInterstitialProps {
  adModule: AdModule;
  originScreenName: string;
  onClose: () => void;
}

const NAME = 'OfferWall';

const seen = { itemVisiblePercentThreshold: DEFAULT_SETTINGS.pixelImpression.min.threshold * 100 };

/** Offers over the whole app, for people on their way back from an item. */
export function OfferWallInterstitial({ adModule, originScreenName, onClose }: OfferWallInterstitialProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { handleAdImpressionTracking } = useAdImpressionHandlers();
  const counted = useRef(new Set<string | null>());
  useLogOnce(() => trackInterstitialShown(originScreenName), originScreenName);

  useEffect(() => {
    hasInterstitialAdShownVar(true);
  }, []);

  const count = (offer: Offer) => {
    if (counted.current.has(offer.ldAdId)) return;
    counted.current.add(offer.ldAdId);
    handleAdImpressionTracking(toOfferPayload(offer));
  };
  const close = () => {
    trackInterstitialClosed(NAME);
    onClose();
  };
  return (
    <Dialog open fullScreen gutterTop={false} onClose={close} aria-label={adModule.title ?? undefined}>
      <IconButton
        aria-label={formatMessage(commonActions.close)}
        onClick={close}
        cx={styles.close}
        testId="OfferWallInterstitialClose"
      >
        <CloseOutlined />
      </IconButton>
      <FastList
        data={getOffers(adModule)}
        keyExtractor={({ ldAdId }, index) => ldAdId ?? String(index)}
        renderItem={({ item }) => <OfferWallOffer offer={item} />}
        viewabilityConfig={seen}
        onViewableItemsChanged={({ viewableItems }) => {
          for (const { item } of viewableItems) count(item);
        }}
        ListHeaderComponent={
          <Box cx={styles.header}>
            <Text variant="h5" component="h2" align="center">
              {adModule.title}
            </Text>
            <Text variant="secondaryBody2" align="center">
              {adModule.subtitle}
            </Text>
          </Box>
        }
      />
    </Dialog>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  close: { alignSelf: 'flex-end' },
  header: { paddingHorizontal: spacing(2), paddingBottom: spacing(2) },
}));
