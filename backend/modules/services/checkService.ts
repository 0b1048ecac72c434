import type { ServiceFormValuesInput } from '@/graphql/generated/schema';
import type { Answered } from '../../graphql/resolvers';
import { findZipcode } from '../location/geocoder';
import { findServiceCategory, QUOTE_RATES } from './serviceCategories';

type Problem = Answered<'ServiceListingError'>;

const NOT_A_SERVICE = /\b(crypto|forex|casino)\b/i;
const HIGHEST_CENTS = 2_147_483_600;

/** Checks a service like the app, which isn't the only one that could ask. */
export function findProblems(values: ServiceFormValuesInput): Problem[] {
  const { quoteMinCents, quoteMaxCents } = values;
  const name = values.businessName ?? '';
  const text = values.introduction ?? '';
  const problem = (pointer: string, detail: string): Problem => ({
    code: 'INVALID',
    title: 'Validation Error',
    detail,
    source: { pointer },
  });
  const checks: readonly [isWrong: boolean, pointer: string, detail: string][] = [
    [name.length < 2 || name.length > 60, 'businessName', 'Please check the name of your business.'],
    [
      text.length < 100 || text.length > 2000,
      'introduction',
      'Please introduce your business in 100 to 2,000 characters.',
    ],
    [
      NOT_A_SERVICE.test(`${name} ${text}`),
      'introduction',
      'Investments and games of chance can’t be offered as a service.',
    ],
    [!findServiceCategory(values.categoryId ?? ''), 'categoryId', 'Please choose a category.'],
    [!findZipcode(values.location ?? ''), 'location', 'We don’t know this ZIP code.'],
    [
      [quoteMinCents, quoteMaxCents].some((cents) => cents && (cents < 0 || cents > HIGHEST_CENTS)) ||
        Boolean(quoteMaxCents && quoteMaxCents <= (quoteMinCents ?? 0)),
      'quoteMinCents',
      'Please check your price.',
    ],
    [
      Boolean(quoteMinCents) && !QUOTE_RATES.some(({ id }) => id === values.quoteRate),
      'quoteRate',
      'Please say what your price is for.',
    ],
  ];
  return checks.flatMap(([isWrong, pointer, detail]) => (isWrong ? [problem(pointer, detail)] : []));
}
