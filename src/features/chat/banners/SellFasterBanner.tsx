import { useIntl } from 'react-intl';
import { SellingScreenName } from '@/analytics/selling/sellingNames';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useNavigateToSellFaster } from '@/domain/selling/useNavigateToSellFaster';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { PromoteOutlined } from '@/kit/core/icons/PromoteOutlined';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { DiscussionListingView, DiscussionView } from '../discussion/transformDiscussion';
import { useChatAnalytics } from '../header/useChatAnalytics';
import { bannerMessages as messages } from './banners.messages';

interface SellFasterBannerProps {
  listing: DiscussionListingView;
  sellerId: number | null;
  itemActions: DiscussionView['itemActions'];
  testId: string;
}

/** Invites a seller to promote what the conversation is about. */
export function SellFasterBanner({ listing, sellerId, itemActions, testId }: SellFasterBannerProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { logShowSellFaster, logClickSellFaster } = useChatAnalytics();
  const { navigateToSellFaster } = useNavigateToSellFaster();
  useLogOnce(logShowSellFaster);

  const promote = () => {
    logClickSellFaster();
    const { id: listingId, itemId: id } = listing;
    const promoted = { ...listing, listingId, id, ownerId: sellerId, itemActions };
    navigateToSellFaster({ listing: promoted, originScreen: SellingScreenName.ChatDiscussion });
  };
  return (
    <Box cx={styles.root} testId={testId}>
      <PromoteOutlined />
      <Text numberOfLines={1} maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={styles.text}>
        {formatMessage(messages.twiceAsLikely)}
      </Text>
      <Button
        size="small"
        labelProps={{ maxFontSizeMultiplier: BAR_TEXT_GROWTH }}
        variant="primary"
        onClick={promote}
      >
        {formatMessage(messages.sellFaster)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    borderBottomWidth: 1,
    borderColor: palette.divider,
  },
  text: { flex: 1 },
}));
