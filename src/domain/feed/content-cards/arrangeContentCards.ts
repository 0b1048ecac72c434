import type { MarketingCard } from '@/platform/services/marketing';
import type { ContentCard } from '@/state/slices/browse';
import { contentCardAnalytics } from './contentCardAnalytics';
import { isContentCardValid, readExtras } from './isContentCardValid';

/** Content cards that can be shown, by place: lowest rank first, within a rank the greatest weight. */
export function arrangeContentCards(cards: readonly MarketingCard[]): Record<string, ContentCard[]> {
  const { trackDiscardedContentCard, trackContentCardWithNoWeightInRankGroup } = contentCardAnalytics();
  const ranked = cards
    .filter((card) => isContentCardValid(card, trackDiscardedContentCard))
    .map((card) => {
      const extras = readExtras(card);
      return {
        card,
        place: String(extras.get('placement')).toLowerCase(),
        rank: Number(extras.get('rank') ?? Number.POSITIVE_INFINITY),
        weight: Number(extras.get('weight') ?? 0),
      };
    })
    .sort((a, b) => (a.rank === b.rank ? b.weight - a.weight : a.rank - b.rank));

  const places: Record<string, ContentCard[]> = {};
  for (const { card, place, rank, weight } of ranked) {
    const rivals = ranked.filter((other) => other.place === place && other.rank === rank);
    if (Number.isFinite(rank) && !weight && rivals.length > 1) trackContentCardWithNoWeightInRankGroup(card);
    places[place] = [...(places[place] ?? []), card];
  }
  return places;
}
