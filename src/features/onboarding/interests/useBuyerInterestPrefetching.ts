import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { GetPossibleUserInterestsDocument } from '@/graphql/generated/interests';

/** Has the choices ready when the interest picker opens. */
export function useBuyerInterestPrefetching() {
  const client = useApolloClient();
  useEffect(() => {
    client.query({ query: GetPossibleUserInterestsDocument }).catch(() => {});
  }, [client]);
}
