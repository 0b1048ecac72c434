import { useEffect } from 'react';
import { logError } from '@/platform/debugLog';
import { type MarketingCard, marketing } from '@/platform/services/marketing';
import { setContentCards } from '@/state/slices/browse';
import { useAppDispatch } from '@/state/store';

/** Hands the messages of the marketing team to the places where they show. */
export function useContentCards() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const show = async (cards: readonly MarketingCard[]) => {
      const { arrangeContentCards } = await import('@/domain/feed/content-cards/arrangeContentCards');
      dispatch(setContentCards(arrangeContentCards(cards)));
    };
    return marketing.onContentCards((cards) => {
      show(cards).catch((error) => logError(error, 'Arranging content cards'));
    });
  }, [dispatch]);
}
