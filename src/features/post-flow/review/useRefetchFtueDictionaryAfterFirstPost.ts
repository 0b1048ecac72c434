import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { useProviderFtue } from '@/domain/first-use/FtueProvider';
import { FtueDictionaryDocument } from '@/graphql/generated/app';

/** Marks sellers as experienced after their first post, without asking the server. */
export function useRefetchFtueDictionaryAfterFirstPost() {
  const { cache } = useApolloClient();
  const isFirstTimePoster = useProviderFtue().getValue('isFirstTimePoster');
  useEffect(() => {
    if (!isFirstTimePoster) return;
    cache.updateQuery({ query: FtueDictionaryDocument }, (data) =>
      data?.ftueDictionary
        ? { ...data, ftueDictionary: { ...data.ftueDictionary, isFirstTimePoster: false } }
        : undefined,
    );
  }, [cache, isFirstTimePoster]);
}
