import { ExplainedError } from '@/data/errors/ExplainedError';
import type { ValidateServiceListingMutation } from '@/graphql/generated/services';

type Errors = NonNullable<ValidateServiceListingMutation['validateServiceListing']>['errors'];

/** The server answers what it finds wrong as part of a success. Dialogs show the first of it. */
export function refuseServiceErrors(errors: Errors | undefined, title: string) {
  const [first] = errors ?? [];
  if (first) throw new ExplainedError({ title, message: first.detail ?? undefined });
}
