import { createContext, useContext } from 'react';
import type { LocalEventDetailsFragment } from '@/graphql/generated/events';

interface LocalEventDetailData {
  /** Event of the page; absent until it is loaded. */
  localEventDetails?: LocalEventDetailsFragment;
  loading: boolean;
  error?: Error;
  /** The event is gone. */
  notFound: boolean;
  /** Never rejects. */
  refetch: () => Promise<unknown>;
}

export const LocalEventDetailContext = createContext<LocalEventDetailData>({
  loading: false,
  notFound: false,
  refetch: async () => undefined,
});

/** The event whose page is open. */
export const useLocalEventDetailData = () => useContext(LocalEventDetailContext);
