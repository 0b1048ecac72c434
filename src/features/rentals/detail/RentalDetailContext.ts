import { createContext, useContext } from 'react';
import type { GetRentalQuery } from '@/graphql/generated/rentals';

export type RentalDetail = NonNullable<GetRentalQuery['rental']>;

interface RentalDetailData {
  /** Home of the page; absent until it is loaded. */
  rental?: RentalDetail;
  loading: boolean;
  error?: Error;
  /** The home is gone, and nobody knows another one of its building. */
  notFound: boolean;
  refetch: () => Promise<unknown>;
  /** Id of the search in which people found the home. */
  searchSessionId?: string;
  /** Where people came from: the list, the map or the saved homes. */
  viewOrigin?: string;
}

export const RentalDetailContext = createContext<RentalDetailData | null>(null);

/** The home whose page is open. */
export function useRentalDetailData(): RentalDetailData {
  const data = useContext(RentalDetailContext);
  if (!data) throw new Error('useRentalDetailData needs a RentalDetailProvider above it');
  return data;
}
