import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Pill } from '@/kit/core/Pill';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { selectShowAdNetworkBorder } from '@/state/slices/adsDevSettings';
import { useAppSelector } from '@/state/store';
import { adMessages as messages } from '../ad.messages';
import { keepBingClientId } from '../identity/keepBingClientId';
import { AdBox } from '../tracking/AdBox';
import type { AdTrackingPayload } from '../tracking/adTracking';
import { ProductFacts } from './ProductFacts';
import { getAdNetworkColor, LDPLAConfig, type ProductAd, readTemplateField } from './productAd';

interface ProductListingAdContentProps {
  ad: ProductAd;
  payload: AdTrackingPayload;
  /** Shelf ads: the shelf's title says what they are. */
  isShelfAd?: boolean;
  /** For a press that opens something here: whether it is open. */
  'aria-expanded'?: boolean;
  onClick: () => void;
  /** Opens the shop's page: the ad's mark leads there, whatever a press on the product does. */
  navigateToPLA: () => void;
  testId: string;
}

const LONGEST_BADGE = 16;

/** The picture of a product, its price and who sells it. */
export function ProductListingAdContent({
  ad,
  payload,
  isShelfAd = false,
  onClick,
  navigateToPLA,
  testId,
  ...props
}: ProductListingAdContentProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const hasBorder = useAppSelector(selectShowAdNetworkBorder);
  const badge = LDPLAConfig.get(readTemplateField(ad, 'label') ?? '');
  const { adNetwork, bingClientId, image } = ad;

  useEffect(() => {
    if (adNetwork === 'bing' && bingClientId) keepBingClientId(bingClientId);
  }, [adNetwork, bingClientId]);

  return (
    <AdBox
      payload={payload}
      cx={[
        styles.root,
        isShelfAd && styles.raised,
        hasBorder && { borderWidth: 10, borderColor: getAdNetworkColor(adNetwork) },
      ]}
    >
      <ButtonBase
        {...props}
        onClick={onClick}
        cx={[styles.product, isShelfAd && styles.clipped]}
        testId={testId}
      >
        <Box cx={styles.picture}>
          <Image src={image?.url} resizeMode="contain" cx={styles.image} testId={`${testId}.image`} />
          {badge && (
            <Box cx={[styles.badge, { backgroundColor: badge.color }]}>
              <Text variant="tertiaryBody1" noWrap cx={styles.badgeText}>
                {shorten(badge.text)}
              </Text>
            </Box>
          )}
        </Box>
        <ProductFacts ad={ad} />
      </ButtonBase>
      {!isShelfAd && (
        <Pill
          label={formatMessage(messages.sponsored)}
          variant="tertiary"
          size="small"
          onClick={navigateToPLA}
          cx={styles.mark}
          testId={`${testId}.sponsoredLabelPill`}
        />
      )}
    </AdBox>
  );
}

const shorten = (text: string) => (text.length > LONGEST_BADGE ? `${text.slice(0, LONGEST_BADGE)}…` : text);

const useStyles = makeStyles(({ palette: { common, background, type }, spacing, shape }) => ({
  root: { width: '100%', height: '100%' },
  /** Sets the products of a shelf apart from the page. */
  raised: {
    borderRadius: shape.borderRadius,
    backgroundColor: background.default,
    boxShadow: `0 0 ${shape.borderRadius}px rgba(0, 0, 0, ${type === 'dark' ? 0.5 : 0.2})`,
  },
  clipped: { borderRadius: shape.borderRadius },
  product: { flex: 1, overflow: 'hidden' },
  /** Pictures are squares like those of the tiles beside them, and smaller only where many facts follow. */
  picture: { width: '100%', aspectRatio: 1, flexShrink: 1, alignSelf: 'center' },
  /** White background: shops photograph on white, and in the dark the picture would end in mid-air. */
  image: { width: '100%', height: '100%', backgroundColor: '#FFFFFF' },
  badge: {
    position: 'absolute',
    left: spacing(0.5),
    bottom: spacing(0.5),
    paddingHorizontal: spacing(0.5),
    borderRadius: shape.borderRadius,
  },
  badgeText: { color: common.alwaysLight },
  mark: { alignSelf: 'center', marginBottom: spacing(0.5) },
}));
