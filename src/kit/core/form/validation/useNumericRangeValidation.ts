import { useIntl } from 'react-intl';
import { number, object, type TestContext } from 'yup';
import { rangeMessages as messages } from './validation.messages';

interface Bounds {
  lowerBound?: number | null;
  upperBound?: number | null;
}

/** The fields "min" and "max" of a range, of which each may be empty. */
export function useNumericRangeValidation({ lowerBound, upperBound }: Bounds) {
  const { formatMessage } = useIntl();
  const lowest = lowerBound ?? Number.NEGATIVE_INFINITY;
  const highest = upperBound ?? Number.POSITIVE_INFINITY;
  const end = number()
    .transform((_, text) => Number(String(text).replace(/[$,]/g, '')))
    .typeError(formatMessage(messages.number))
    .min(lowest, formatMessage(messages.lowerBound, { bound: lowest }))
    .max(highest, formatMessage(messages.upperBound, { bound: highest }));
  const isInOrder = (max: number | undefined, { parent }: TestContext) =>
    // Ranges with an open end are in order, too.
    max === undefined || !(max < parent.min);
  return object({ min: end, max: end.test('order', formatMessage(messages.order), isInOrder) });
}
