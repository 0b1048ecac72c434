import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { SkeletonText } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { itemPreviewMessages as messages } from './preview.messages';

const PRICE_WIDTH = 64;

/** Summary of the item in the low sheet. */
export function ItemSummary({ price }: { price: string }) {
  const { formatMessage } = useIntl();
  const { item, loadingItem, loadingPriceRecommendation, noItemRecommendation } = usePhoenixPostFlow();
  const isPriceLoading = loadingItem || loadingPriceRecommendation;
  const isStumped = noItemRecommendation && !price && !isPriceLoading;

  const title =
    noItemRecommendation && !item.title ? (
      <Text variant="tertiaryBody2" numberOfLines={3}>
        {formatMessage(messages.unrecognized)}
      </Text>
    ) : (
      <Text variant="h6" numberOfLines={2}>
        {item.title || formatMessage(messages.enterTitle)}
      </Text>
    );
  return (
    <Box>
      {isPriceLoading ? (
        <SkeletonText variant="h4" width={PRICE_WIDTH} />
      ) : (
        <Text variant="h4" noWrap>
          {isStumped ? formatMessage(messages.stumped) : `$ ${price}`}
        </Text>
      )}
      {loadingItem ? <SkeletonText variant="h6" /> : title}
    </Box>
  );
}
