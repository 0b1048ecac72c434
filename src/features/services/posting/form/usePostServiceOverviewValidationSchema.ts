import { useIntl } from 'react-intl';
import { mixed, object, string } from 'yup';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { ServicePricing } from '../ServicePostKeys';
import { containsContactInfo } from './containsContactInfo';
import { readDecimal } from './readDecimal';
import { rulesMessages as messages } from './serviceRules.messages';

const MIN_BUSINESS_NAME_LENGTH = 2;
export const MAX_BUSINESS_NAME_LENGTH = 60;
const MIN_INTRODUCTION_LENGTH = 100;
export const MAX_INTRODUCTION_LENGTH = 2000;
export const POST_CODE_LENGTH = 5;
const HIGHEST_PRICE = 21_474_836;

/** A whole number of four digits: "98" is a slip, and would make a business nineteen centuries old. */
const isYear = (year = 0) => Number.isInteger(year) && year >= 1000;
const hasTwoDecimals = (price: number) => Number(price.toFixed(2)) === price;

type PriceProblem =
  | 'fieldRequired'
  | 'startingPriceValidation'
  | 'minPriceValidation'
  | 'maxPriceValidation'
  | 'maxPriceAllowed'
  | 'maxTwoDecimals'
  | 'maxPriceHigherThan';

/** Finds a mistake in a price, by the name of its message. */
function findPriceProblem(isMax: boolean, values: ServicePostFormValues): PriceProblem | undefined {
  const { pricing, quoteMinCents, quoteMaxCents } = values;
  const isRange = pricing === ServicePricing.Range;
  if (isMax && !isRange) return undefined;
  const [text, other] = isMax ? [quoteMaxCents, quoteMinCents] : [quoteMinCents, quoteMaxCents];
  const otherPrice = readDecimal(other);
  if (!text) return isRange && otherPrice ? 'fieldRequired' : undefined;

  const invalid = isMax ? 'maxPriceValidation' : isRange ? 'minPriceValidation' : 'startingPriceValidation';
  const price = readDecimal(text);
  if (price === undefined) return invalid;
  if (price > HIGHEST_PRICE) return 'maxPriceAllowed';
  if (!hasTwoDecimals(price)) return 'maxTwoDecimals';
  if (isMax && otherPrice) return price > otherPrice ? undefined : 'maxPriceHigherThan';
  return price > 0 ? undefined : invalid;
}

/** The rules of the service form. The first one that a field breaks gives its message. */
export function usePostServiceOverviewValidationSchema() {
  const { formatMessage } = useIntl();
  const required = formatMessage(messages.fieldRequired);
  const invalidYear = formatMessage(messages.yearFoundedValidation);
  const invalidZipCode = formatMessage(messages.locationValidation);
  const noContactInfo = (text = '') => !containsContactInfo(text);
  const contactInfo = formatMessage(messages.containsContactInfo);
  const thisYear = new Date().getFullYear();

  const price = (isMax: boolean) =>
    mixed().test('price', (_, { parent, createError }) => {
      const problem = findPriceProblem(isMax, parent);
      return problem ? createError({ message: formatMessage(messages[problem]) }) : true;
    });

  const postServiceOverviewSchema = object({
    businessName: string()
      .required(required)
      .min(
        MIN_BUSINESS_NAME_LENGTH,
        formatMessage(messages.businessNameMinLength, { businessNameMinLength: MIN_BUSINESS_NAME_LENGTH }),
      )
      .max(
        MAX_BUSINESS_NAME_LENGTH,
        formatMessage(messages.businessNameMaxLength, { businessNameMaxLength: MAX_BUSINESS_NAME_LENGTH }),
      )
      .test('contact', contactInfo, noContactInfo),
    introduction: string()
      .required(required)
      .min(
        MIN_INTRODUCTION_LENGTH,
        formatMessage(messages.introductionMinLength, { introductionMinLength: MIN_INTRODUCTION_LENGTH }),
      )
      .max(
        MAX_INTRODUCTION_LENGTH,
        formatMessage(messages.introductionMaxLength, { introductionMaxLength: MAX_INTRODUCTION_LENGTH }),
      )
      .test('contact', contactInfo, noContactInfo),
    yearFounded: string()
      .test('year', invalidYear, (text) => !text || isYear(readDecimal(text)))
      .test(
        'past',
        formatMessage(messages.yearFoundedMaxValue, { year: String(thisYear) }),
        (text) => (readDecimal(text) ?? 0) <= thisYear,
      ),
    categoryId: string().required(required),
    location: string()
      .required(required)
      .matches(/^\d+$/, invalidZipCode)
      .length(POST_CODE_LENGTH, invalidZipCode),
    quoteMinCents: price(false),
    quoteMaxCents: price(true),
    quoteRate: string().test(
      'rate',
      required,
      (rate, { parent: { quoteMinCents, quoteMaxCents } }) =>
        Boolean(rate) || !(readDecimal(quoteMinCents) || readDecimal(quoteMaxCents)),
    ),
  });
  return { postServiceOverviewSchema };
}
