import { useEffect, useRef } from 'react';
import { LDAnalyticsBrowse } from './LDAnalyticsBrowse';

type Id = string | number | null;

/** Where a list of a seller's items was opened from, and by what. */
type Referrer = {
  screenName: string;
  action: { type: string };
  metadata?: { itemId?: Id };
};

type Item = { id?: Id; listingId?: Id; state?: string | null };

const LISTED = 'LISTED';

const showsNothingFurther = (items: readonly Item[], originId: Id | undefined) => {
  const isOrigin = ({ id, listingId }: Item) =>
    originId != null && [id, listingId].some((known) => known != null && String(known) === String(originId));
  return (
    (items.length === 1 && items.every(isOrigin)) || items.every(({ state }) => state && state !== LISTED)
  );
};

/** Reports once, when the list has loaded, that it holds nothing but what the person has come from. */
export const useTrackNoResults = (
  referrer: Referrer | undefined,
  items: readonly Item[] | undefined,
  loading: boolean,
  screenName: string,
): void => {
  const isJudged = useRef(false);
  useEffect(() => {
    if (!referrer || loading || isJudged.current) return;
    isJudged.current = true;
    if (!showsNothingFurther(items ?? [], referrer.metadata?.itemId)) return;
    LDAnalyticsBrowse.trackNoAddlResultsReturned(screenName, referrer.screenName, referrer.action.type);
  }, [referrer, items, loading, screenName]);
};
