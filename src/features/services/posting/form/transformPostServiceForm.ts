import { toCents } from '@/config/format/money';
import type { ServiceFormValuesInput } from '@/graphql/generated/schema';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { readDecimal } from './readDecimal';

const readCents = (text: string | undefined) => {
  const dollars = readDecimal(text);
  return dollars === undefined ? undefined : toCents(dollars);
};

/** Turns the filled-in service form into what the server takes. */
export const transformPostServiceForm = ({
  id,
  pricing,
  profilePhoto,
  yearFounded,
  quoteMinCents,
  quoteMaxCents,
  ...values
}: ServicePostFormValues): ServiceFormValuesInput => ({
  ...values,
  yearFounded: readDecimal(yearFounded),
  quoteMinCents: readCents(quoteMinCents),
  quoteMaxCents: readCents(quoteMaxCents),
});
