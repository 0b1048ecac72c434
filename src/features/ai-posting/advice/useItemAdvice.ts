import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { useItemState } from '../item/useItemState';
import { useItemRecommendation } from './useItemRecommendation';
import { usePriceRecommendation } from './usePriceRecommendation';

/** Fills the item in: from each new cover photo, and then with what such a thing sells for. */
export function useItemAdvice({
  item,
  setRecommendedItem,
  setRecommendedPrice,
}: Pick<ReturnType<typeof useItemState>, 'item' | 'setRecommendedItem' | 'setRecommendedPrice'>) {
  const { getItemRecommendation, loading: loadingItem } = useItemRecommendation();
  const { getPriceRecommendation, loading: loadingPriceRecommendation } = usePriceRecommendation();
  /** The cover whose advice has settled, and whether there was any. */
  const [advised, setAdvised] = useState<{ coverId: string; isRecognised: boolean }>();
  const movedTo = useRef<string>(undefined);
  const cover = item.images[0];
  const coverId = cover?.square.id;

  const askAboutCover = useEffectEvent(async () => {
    if (!cover) return;
    const requested = new Date();
    const answer = await getItemRecommendation(cover, item.postflowSessionId);
    if (!answer) return;
    const { hasFailed, ...advice } = answer;
    setRecommendedItem(advice, requested);
    // Without an answer nobody has looked at the photo: it isn't to blame.
    const isRecognised = Boolean(
      hasFailed || advice.title || advice.description || advice.categoryId || advice.prohibited,
    );
    setAdvised({ coverId: cover.square.id, isRecognised });
  });
  useEffect(() => void askAboutCover(), [coverId]);

  const askForPrice = useEffectEvent(async () => {
    const requested = new Date();
    const { title, categoryId, condition, location, postflowSessionId: postSessionId } = item;
    const input = { title, categoryId, condition, zipcode: location?.zipcode, postSessionId };
    const advice = await getPriceRecommendation(input);
    if (!advice) return;
    // Advice never changes a category that it chose itself: two can recommend each other for ever.
    const isSettled = movedTo.current === categoryId;
    if (!isSettled) movedTo.current = advice.categoryId;
    const own = { ...advice, categoryId: undefined, categoryCR: undefined, forcedCategory: false };
    setRecommendedPrice(isSettled ? own : advice, requested);
  });
  const isAdvised = coverId !== undefined && advised?.coverId === coverId;
  const question =
    isAdvised && item.categoryId ? `${coverId} ${item.categoryId} ${item.condition}` : undefined;
  useEffect(() => {
    if (question) void askForPrice();
  }, [question]);

  return {
    /** Advice counts as loading even before the first question has been sent. */
    loadingItem: loadingItem || !isAdvised,
    loadingPriceRecommendation,
    noItemRecommendation: isAdvised && !advised.isRecognised,
  };
}
