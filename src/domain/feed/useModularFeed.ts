import type { DocumentNode, OperationVariables } from '@apollo/client';
import {
  GetModularFeedDocument,
  type GetModularFeedQuery,
  GetSearchFeedDocument,
  type GetSearchFeedQuery,
} from '@/graphql/generated/feed';
import { type QueryOptions, useDocumentQuery } from '@/graphql/hooks';
import { transformModularFeedResponse } from './transformModularFeedResponse';

type Answer = Partial<GetModularFeedQuery & GetSearchFeedQuery>;

/**
 * Runs either of the two feed queries and answers the same record for both. For whoever needs a feed's answer and no
 * `FeedProvider`, which has its own pages, filters and refreshes.
 */
export function useModularFeed(options: QueryOptions<Answer, OperationVariables>, isModularFeed = false) {
  const document: DocumentNode = isModularFeed ? GetModularFeedDocument : GetSearchFeedDocument;
  const { data, loading, fetchMore, variables, error } = useDocumentQuery<Answer, OperationVariables>(
    document,
    options,
  );
  return { data: transformModularFeedResponse(data), loading, fetchMore, variables, error };
}
