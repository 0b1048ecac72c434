import { useRoute } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { sellFasterMessages as messages } from '@/domain/selling/sellFaster.messages';
import { useNavigateToSellFaster } from '@/domain/selling/useNavigateToSellFaster';
import { Button } from '@/kit/core/Button';
import { PromoteOutlined } from '@/kit/core/icons/PromoteOutlined';
import type { Cx } from '@/kit/core/theme/cx';
import { InsightsCategory } from '../InsightsCategory';
import type { InsightsListing } from './insightFragments';
import { useSellerInsightsScreenData } from './useSellerInsightsScreenData';

interface SellFasterCTA {
  listing: InsightsListing;
  isActedOn: boolean;
  /** Runs before the screens open that promote the listing. */
  onClick: (listing: InsightsListing) => void;
  cx?: Cx;
  testId?: string;
}

/** The listings that a promotion would help, and the button for each. */
export function usePromoteSellerInsight({ dataCacheId }: { dataCacheId: string | undefined }) {
  const { formatMessage } = useIntl();
  const { name: originScreen } = useRoute();
  const { navigateToSellFaster } = useNavigateToSellFaster();
  const { markListingAsActedOn, readInsight, ...insight } = useSellerInsightsScreenData({
    sellerInsightType: InsightsCategory.Promote,
    dataCacheId,
  });

  function promote(listing: InsightsListing) {
    navigateToSellFaster({
      // A place of a subscription is given to the item by its number.
      listing: { ...listing, id: listing.itemActions?.itemId },
      originScreen,
      fetchUponSuccess: () => markListingAsActedOn(listing),
    });
  }

  const renderSellFasterCTA = ({ listing, isActedOn, onClick, cx, testId }: SellFasterCTA) =>
    isActedOn ? null : (
      <Button
        variant="primary"
        fullWidth
        startIcon={PromoteOutlined}
        onClick={() => {
          onClick(listing);
          promote(listing);
        }}
        cx={cx}
        testId={testId}
      >
        {formatMessage(messages.sell2xFaster)}
      </Button>
    );

  return { ...insight, renderSellFasterCTA };
}
