import type { FeedAnswerFragment } from '@/graphql/generated/feed-answer';
import type { FeedSearchSuggestion } from './FeedContext';

type Query = Partial<NonNullable<FeedAnswerFragment['query']>>;

export const useFeedProviderSearchSuggestion = ({
  query,
}: {
  query?: Query | null;
}): FeedSearchSuggestion | undefined =>
  query
    ? {
        appliedQuery: query.appliedQuery || undefined,
        decisionType: query.decisionType ?? undefined,
        originalQuery: query.originalQuery || undefined,
        suggestedQuery: query.suggestedQuery || undefined,
      }
    : undefined;
