import { useGetServicesFormDataQuery } from '@/graphql/generated/services';

/** Options to choose from in the form for a service, undefined until they are known. */
export function useGetServicesFormData() {
  const { data, loading, error, refetch } = useGetServicesFormDataQuery();
  const { categories, quoteRates } = data?.servicesFormData ?? {};
  return {
    serviceCategoryOptions:
      data &&
      (categories ?? []).map(({ id, displayName }) => ({
        id,
        label: displayName ?? '',
        value: id,
      })),
    serviceQuoteRateOptions:
      data &&
      (quoteRates ?? []).map(({ id, displayName, unitCost }) => ({
        id,
        label: displayName ?? '',
        value: id,
        unitCost,
      })),
    loading,
    error,
    refetch: () => refetch().catch(() => undefined),
  };
}
