import { useState } from 'react';
import { useIntl } from 'react-intl';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import type { PriceAdvice } from '@/domain/ai-posting/PhoenixItem';
import { Box } from '@/kit/core/Box';
import { SkeletonWrapper } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PriceArrow } from './PriceArrow';
import { itemPreviewMessages as messages } from './preview.messages';
import { readPriceRange } from './priceRange';
import { RecommendedPriceToolTip } from './RecommendedPriceToolTip';

interface PostFlowPriceRecommendationProps {
  /** Price advice, absent until the first answer; one without a price recommends nothing. */
  advice?: PriceAdvice;
  userPrice: string;
  testId?: string;
}

/** Zones of the price bar, from a price that sells at once to one that nobody pays. */
const zones = [
  { color: undefined, share: 9.2 },
  { color: '#A9DEC5', share: 40.8 },
  { color: '#FAF499', share: 33.3 },
  { color: '#EF9AAC', share: 16.7 },
];

const toMoney = (amount: string | undefined) => formatMoney(amount, MoneyTrimType.NoDecimals);

/** Where the seller's price lies among those of similar things. */
export function PostFlowPriceRecommendation({
  advice,
  userPrice,
  testId = 'PostFlowPriceRecommendation',
}: PostFlowPriceRecommendationProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  const price = toMoney(advice?.recommendedPrice);
  const isUnknown = advice !== undefined && !price;
  const { position, showsMin, showsMax } = readPriceRange(userPrice, advice?.minPrice, advice?.maxPrice);

  const end = (amount: string, isShown: boolean) => (
    <SkeletonWrapper isLoading={!advice}>
      <Text variant="tertiaryBody1" color="secondary" cx={{ opacity: isShown || isUnknown ? 1 : 0 }}>
        {amount}
      </Text>
    </SkeletonWrapper>
  );
  return (
    <Box cx={styles.root} testId={testId}>
      <Box cx={styles.bar}>
        {price
          ? zones.map(({ color, share }) => (
              <Box key={share} cx={[styles.best, { flexGrow: share }, color && { backgroundColor: color }]} />
            ))
          : null}
      </Box>
      <Box
        cx={styles.range}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        testId={`${testId}.RangeContainer`}
      >
        {end(isUnknown ? '$X' : toMoney(advice?.minPrice || '00'), showsMin)}
        {price && width ? <PriceArrow position={position} width={width} /> : null}
        {end(isUnknown ? '$XX' : toMoney(advice?.maxPrice || '00'), showsMax)}
      </Box>
      <Box cx={styles.explanation}>
        <Text variant="tertiaryBody2">
          {isUnknown
            ? formatMessage(messages.noRecommendedPrice)
            : formatMessage(messages.recommendedPrice, { price })}
        </Text>
        <RecommendedPriceToolTip />
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { alignItems: 'center' },
  bar: {
    width: '100%',
    height: spacing(1),
    flexDirection: 'row',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '#E2E2E2',
  },
  best: { backgroundColor: palette.common.rorazodOrura },
  range: { width: '100%', minHeight: 20, flexDirection: 'row', justifyContent: 'space-between' },
  explanation: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
}));
