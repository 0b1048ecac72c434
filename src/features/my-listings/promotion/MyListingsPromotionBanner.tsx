import { Divider } from '@/kit/core/Divider';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useMyListingsData } from '../data/MyListingsDataContext';
import { MY_LISTINGS_BANNER_HEIGHT, MyListingsBanner } from './MyListingsBanner';
import { useVantaroMyListingsBanner } from './useVantaroMyListingsBanner';

/** Offers to promote a listing, or draws a line. Until the listings are known it keeps room for the offer. */
export function MyListingsPromotionBanner() {
  const styles = useStyles();
  const { listings, loading } = useMyListingsData();
  const { showSellMoreSellFasterBanner, mayShowSellMoreSellFasterBanner, listingToPromote } =
    useVantaroMyListingsBanner({ listings });
  return showSellMoreSellFasterBanner && listingToPromote ? (
    <MyListingsBanner listing={listingToPromote} variant="Vantaro" testId="MyListingsBanner" />
  ) : (
    <Divider cx={[styles.line, loading && mayShowSellMoreSellFasterBanner && styles.room]} />
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  line: { height: spacing(1), backgroundColor: palette.common.quartz },
  room: { height: MY_LISTINGS_BANNER_HEIGHT },
}));
