import {
  type GetSuggestedServiceSearchTermsQuery,
  useGetSuggestedServiceSearchTermsQuery,
} from '@/graphql/generated/services';

type Suggestions = NonNullable<
  NonNullable<GetSuggestedServiceSearchTermsQuery['suggestedServiceSearchTerms']>['suggestions']
>;

export type SuggestedServiceCategory = Suggestions[number];

/** The trades that are asked for near a ZIP code, in the server's order. */
export function useGetSuggestedCategories({ zipcode = '' }: { zipcode?: string }) {
  const { data, loading, error, refetch } = useGetSuggestedServiceSearchTermsQuery({
    variables: { input: { zipcode } },
  });
  return {
    data: data?.suggestedServiceSearchTerms?.suggestions ?? undefined,
    loading,
    error,
    /** The failure on show stays until an answer takes its place. */
    tryAgain: () => refetch().catch(() => undefined),
  };
}
