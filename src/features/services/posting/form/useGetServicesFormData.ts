import { useGetServicesFormDataQuery } from '@/graphql/generated/services';

/** What can be chosen in the form for a service. Empty until it is known. */
export function useGetServicesFormData() {
  const { data, loading, error } = useGetServicesFormDataQuery();
  const { categories, quoteRates } = data?.servicesFormData ?? {};
  return {
    serviceCategoryOptions: (categories ?? []).map(({ id, displayName }) => ({
      id,
      label: displayName ?? '',
      value: id,
    })),
    serviceQuoteRateOptions: (quoteRates ?? []).map(({ id, displayName, unitCost }) => ({
      id,
      label: displayName ?? '',
      value: id,
      unitCost,
    })),
    loading,
    error,
  };
}
