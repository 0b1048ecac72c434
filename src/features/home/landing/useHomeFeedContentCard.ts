import { useContentCardsSelector } from '@/state/slices/browse';
import { useAppSelector } from '@/state/store';

/** The message that the marketing team has for the home feeds, if there is one. */
export function useHomeFeedContentCard() {
  const contentCard = useAppSelector(useContentCardsSelector('homefeed'))?.[0];
  return { contentCard, showContentCard: contentCard !== undefined };
}
