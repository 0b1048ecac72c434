import { useIntl } from 'react-intl';
import { formatMoney } from '@/config/format/money';
import { adMessages } from '@/domain/ads/ad.messages';
import { getAdNetworkColor } from '@/domain/ads/product/productAd';
import { useOpenShopPage } from '@/domain/ads/product/useOpenShopPage';
import { AdBox } from '@/domain/ads/tracking/AdBox';
import type { FlatBingAdFragment } from '@/graphql/generated/ad-tiles';
import { AdTileType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Pill } from '@/kit/core/Pill';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { selectShowAdNetworkBorder } from '@/state/slices/adsDevSettings';
import { useAppSelector } from '@/state/store';
import { AdTooltipView } from './AdTooltipView';

interface InboxAdProps {
  bingAd: FlatBingAdFragment;
  feedIndex: number;
  testId?: string;
}

const LONGEST_SELLER = 15;

const shorten = (name: string | null) =>
  name && name.length > LONGEST_SELLER ? `${name.slice(0, LONGEST_SELLER)}...` : name;

function describePrice({ installmentInfo, lowPrice, price }: FlatBingAdFragment) {
  if (!installmentInfo) return formatMoney(lowPrice || price);
  const { amount, description, downPayment } = installmentInfo;
  return [amount, description, downPayment].filter(Boolean).join(' ');
}

/** A product of a shop outside the marketplace, between the conversations. */
export function InboxAd({ bingAd, feedIndex, testId = 'ucl' }: InboxAdProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { screenName } = useScreen();
  const openShopPage = useOpenShopPage();
  const hasBorder = useAppSelector(selectShowAdNetworkBorder);
  const payload = { trackableAd: { ...bingAd, tileType: AdTileType.BingTileAd }, screenName, feedIndex };
  const { itemName, imageUrl, price, lowPrice, installmentInfo, sellerName } = bingAd;
  const row = `${testId}.bing-inbox-ad`;

  return (
    <AdBox
      payload={payload}
      cx={[styles.root, hasBorder && { borderWidth: 10, borderColor: getAdNetworkColor(bingAd.adNetwork) }]}
      testId={testId}
    >
      <ButtonBase onClick={() => void openShopPage(bingAd, payload)} cx={styles.ad} testId={row}>
        <Image src={imageUrl} resizeMode="contain" cx={styles.picture} testId={`${row}.image`} />
        <Box cx={styles.facts}>
          <Text variant="secondaryBody1" noWrap>
            {itemName}
          </Text>
          <Text variant="secondaryBody2" noWrap testId={`${row}.price`}>
            {describePrice(bingAd)}
            {!installmentInfo && lowPrice && price && (
              <Text variant="secondaryBody2" color="secondary" cx={styles.former}>
                {` ${formatMoney(price)}`}
              </Text>
            )}
          </Text>
          <Box cx={styles.marks}>
            <Text variant="tertiaryBody2" color="secondary" noWrap testId={`${row}.seller`}>
              {shorten(sellerName)}
            </Text>
            <Pill label={formatMessage(adMessages.sponsored)} variant="tertiary" size="small" />
          </Box>
        </Box>
      </ButtonBase>
      <AdTooltipView baseTestID={testId} />
    </AdBox>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing(2) },
  ad: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(2), paddingVertical: spacing(1) },
  picture: { width: 48, height: 48 },
  facts: { flex: 1 },
  former: { textDecorationLine: 'line-through' },
  marks: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing(1) },
}));
