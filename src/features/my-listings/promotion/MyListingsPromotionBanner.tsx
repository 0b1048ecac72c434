import { useEffect, useEffectEvent } from 'react';
import { Divider } from '@/kit/core/Divider';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { selectPromotionOffered, setPromotionOffered } from '@/state/slices/myListings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useMyListingsData } from '../data/MyListingsDataContext';
import { MY_LISTINGS_BANNER_HEIGHT, MyListingsBanner } from './MyListingsBanner';
import { useVantaroMyListingsBanner } from './useVantaroMyListingsBanner';

/**
 * Offers to promote a listing, or draws a line. Until the listings are known it takes the room that it took the last
 * time: the list below would move under a finger.
 */
export function MyListingsPromotionBanner() {
  const styles = useStyles();
  const { listings, loading, hasCachedData, hasFiltersApplied } = useMyListingsData();
  const { showSellMoreSellFasterBanner, listingToPromote } = useVantaroMyListingsBanner({ listings });
  const wasOffered = useAppSelector(selectPromotionOffered);
  const dispatch = useAppDispatch();
  const remember = useEffectEvent(() => dispatch(setPromotionOffered(showSellMoreSellFasterBanner)));
  const isKnown = hasCachedData && !loading;
  useEffect(() => {
    if (isKnown && !hasFiltersApplied) remember();
  }, [isKnown, hasFiltersApplied]);

  return showSellMoreSellFasterBanner && listingToPromote ? (
    <MyListingsBanner listing={listingToPromote} variant="Vantaro" testId="MyListingsBanner" />
  ) : (
    <Divider cx={[styles.line, loading && wasOffered && styles.room]} testId="MyListingsPromotionRoom" />
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  line: { height: spacing(1), backgroundColor: palette.common.quartz },
  room: { height: MY_LISTINGS_BANNER_HEIGHT },
}));
