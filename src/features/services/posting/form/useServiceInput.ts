import { useApolloClient } from '@apollo/client/react';
import { useMergeChanges } from '@/data/useMergeChanges';
import type { ServiceFormValuesInput } from '@/graphql/generated/schema';
import { GetMyServicesDocument } from '@/graphql/generated/services';
import { transformToEditableService } from '../../my-services/ownService';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { transformPostServiceForm } from './transformPostServiceForm';

const groups: readonly (readonly (keyof ServiceFormValuesInput)[])[] = [
  ['quoteMinCents', 'quoteMaxCents', 'quoteRate'],
  ['numReviews', 'rating', 'reviews', 'reviewsSource'],
];

/** Turns a changed service into what the server takes, without undoing what another phone has changed meanwhile. */
export function useServiceInput(initialValues: ServicePostFormValues) {
  const client = useApolloClient();
  const mergeChanges = useMergeChanges<ServiceFormValuesInput>(groups);

  return async (values: ServicePostFormValues): Promise<ServiceFormValuesInput> => {
    const typed = transformPostServiceForm(values);
    const { data } = await client.query({ query: GetMyServicesDocument, fetchPolicy: 'no-cache' });
    const latest = data?.myServices?.services?.find(({ id }) => id === values.id);
    // The server itself says what it can't save.
    if (!latest) return typed;
    return mergeChanges({
      loaded: transformPostServiceForm(initialValues),
      typed,
      latest: transformPostServiceForm(transformToEditableService(latest)),
    });
  };
}
