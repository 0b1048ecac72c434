import type { PropsWithChildren } from 'react';
import { HEADER_USER_SEARCH_ID } from '@/config/headers/names';
import { isNotFound } from '@/data/errors/isNotFound';
import { useGetRentalQuery } from '@/graphql/generated/rentals';
import { useRouteParams } from '@/navigation/useRouteParams';
import { OS } from '@/platform/device/os';
import { useOnSessionStateChangeHandler } from '@/state/session/sessionChanges';
import type { Rental } from '../Rental';
import { RentalDetailContext } from './RentalDetailContext';

interface RentalDetailParams {
  id: string;
  propertyId: string;
  /** Home as the opening screen knows it. */
  rental: Rental;
  analyticsData: { searchSessionId?: string; querySource?: string; viewOrigin?: string };
}

/** Loads the home that its page was opened with. */
export function RentalDetailProvider({ children }: PropsWithChildren) {
  const { id = '', propertyId = '', rental, analyticsData = {} } = useRouteParams<RentalDetailParams>();
  const { searchSessionId, querySource, viewOrigin } = analyticsData;
  const { data, previousData, loading, error, refetch } = useGetRentalQuery({
    variables: {
      input: {
        unitId: id,
        propertyId,
        additionalUnits: rental?.additionalUnits?.map((unit) => unit.id) ?? [],
        analytics: { platform: OS, querySource: querySource || undefined, viewOrigin },
      },
    },
    context: { headers: searchSessionId ? { [HEADER_USER_SEARCH_ID]: searchSessionId } : undefined },
    fetchPolicy: 'cache-and-network',
  });
  // Whether the home is saved depends on who asks.
  useOnSessionStateChangeHandler({ handler: () => void refetch().catch(() => undefined) });
  const notFound = isNotFound(error);
  // A failed refresh takes nothing away.
  const known = notFound ? undefined : ((data ?? previousData)?.rental ?? undefined);
  return (
    <RentalDetailContext
      value={{
        rental: known,
        loading,
        error: known ? undefined : error,
        notFound,
        refetch,
        searchSessionId,
        viewOrigin,
      }}
    >
      {children}
    </RentalDetailContext>
  );
}
