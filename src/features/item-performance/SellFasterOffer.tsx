import { useIntl } from 'react-intl';
import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import { PromotionScreenElement, PromotionScreenName } from '@/analytics/promotions/promotionNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { sellFasterMessages as messages } from '@/domain/selling/sellFaster.messages';
import { useNavigateToSellFaster } from '@/domain/selling/useNavigateToSellFaster';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Promote } from '@/kit/core/icons/Promote';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface SellFasterOfferProps {
  listing: SellingListingFragment;
  itemId: string;
  onPromoted: () => void;
}

/** Leads from how a listing does to promoting it. */
export function SellFasterOffer({ listing, itemId, onPromoted }: SellFasterOfferProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToSellFaster } = useNavigateToSellFaster();
  const log = (action: AnalyticsActionType) =>
    LDAnalyticsPromotions.logItemPerformanceButtonEvent(action, PromotionScreenElement.SellFaster, itemId);
  useLogOnce(() => log(AnalyticsActionType.Show));

  function sellFaster() {
    log(AnalyticsActionType.Click);
    navigateToSellFaster({
      listing,
      originScreen: PromotionScreenName.ItemPerformance,
      fetchUponSuccess: onPromoted,
    });
  }

  return (
    <Box cx={styles.root}>
      <Button variant="primary" startIcon={Promote} onClick={sellFaster}>
        {formatMessage(messages.sell2xFaster)}
      </Button>
      <Text color="secondary" align="center" numberOfLines={2}>
        {formatMessage(messages.twiceAsLikelyToSell)}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignItems: 'stretch', gap: spacing(2), padding: spacing(0, 2, 2) },
}));
