import { useSharedList } from '@/frame/useSharedList';
import { GetSearchAlertsDocument, type GetSearchAlertsQuery } from '@/graphql/generated/search-alerts';

/** A search alert as the screen shows it. */
export interface SavedSearch {
  id: string;
  title: string;
  description: string;
  vertical: string;
}

type Alerts = NonNullable<GetSearchAlertsQuery['searchAlerts']>['alerts'];

const describeFilters = (filters: string | null) =>
  (filters ?? '').trim().split(',').filter(Boolean).join(', ');

/** Alerts without a keyword are those for items like a saved one, which are managed at the item. */
export const toSavedSearches = (alerts: Alerts | undefined): SavedSearch[] =>
  (alerts ?? []).flatMap((alert) =>
    alert?.query
      ? [
          {
            id: alert.alertId,
            title: alert.query,
            description: describeFilters(alert.filters),
            vertical: alert.vertical || 'FOR SALE',
          },
        ]
      : [],
  );

/** The searches that notifications tell of. */
export function useSavedSearches() {
  const { data, error, refresh, isRefreshing } = useSharedList(GetSearchAlertsDocument, { variables: {} });
  return {
    loading: !data && !error,
    data: toSavedSearches(data?.searchAlerts?.alerts),
    error,
    handleRefetch: refresh,
    isRefreshing,
  };
}
