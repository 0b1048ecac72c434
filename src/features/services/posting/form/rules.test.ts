import { renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { ValidationError } from 'yup';
import { emptyServicePost, type ServicePostFormValues } from '../ServicePostFormValues';
import { ServicePricing } from '../ServicePostKeys';
import { transformPostServiceForm } from './transformPostServiceForm';
import { usePostServiceOverviewValidationSchema } from './usePostServiceOverviewValidationSchema';

const valid: ServicePostFormValues = {
  ...emptyServicePost,
  businessName: 'Bulbs at Night',
  introduction: 'a'.repeat(100),
  categoryId: '109',
  location: '62711',
};

function check(values: Partial<ServicePostFormValues>) {
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(IntlProvider, { locale: 'en' }, children);
  const { postServiceOverviewSchema } = renderHook(usePostServiceOverviewValidationSchema, { wrapper }).result
    .current;
  try {
    postServiceOverviewSchema.validateSync({ ...valid, ...values }, { abortEarly: false });
    return {};
  } catch (error) {
    if (!(error instanceof ValidationError)) throw error;
    // The first message of a field is the one that is shown.
    return Object.fromEntries(error.inner.toReversed().map(({ path, message }) => [path, message]));
  }
}

const range = { pricing: ServicePricing.Range, quoteRate: '1' };
const required = 'This field is required';
const contact = 'Phone numbers, emails, or web links are not allowed.';
const nextYear = String(new Date().getFullYear() + 1);

it.each<[Partial<ServicePostFormValues>, Record<string, string>]>([
  [{}, {}],
  [{ businessName: '' }, { businessName: required }],
  [{ businessName: 'A' }, { businessName: 'The service businessName must be at least 2 characters' }],
  [
    { businessName: 'A'.repeat(61) },
    { businessName: 'The service businessName must be at most 60 characters' },
  ],
  [
    { introduction: 'a'.repeat(99) },
    { introduction: 'The service introduction must be at least 100 characters' },
  ],
  [{ businessName: 'Call 217 555-0101' }, { businessName: contact }],
  [{ businessName: 'Call (217)555-0101' }, { businessName: contact }],
  [{ businessName: 'me@bulbs.test' }, { businessName: contact }],
  [{ businessName: 'WWW.bulbs.test' }, { businessName: contact }],
  [{ businessName: 'bulbs.COM!' }, { businessName: contact }],
  [{ businessName: '2175550101, bulbs.community, www.bulbs' }, {}],
  [{ yearFounded: '1999.' }, {}],
  [{ yearFounded: '98' }, { yearFounded: 'Please enter a valid year' }],
  [{ yearFounded: '1999.5' }, { yearFounded: 'Please enter a valid year' }],
  [{ yearFounded: nextYear }, { yearFounded: `Year founded cannot be later than ${Number(nextYear) - 1}` }],
  [
    { location: '1234a', categoryId: '' },
    { location: 'Please enter a valid zip code', categoryId: required },
  ],
  [{ quoteMinCents: '0' }, { quoteMinCents: 'Please enter a valid starting price' }],
  [{ quoteMinCents: '25' }, { quoteRate: required }],
  [
    { quoteMinCents: '21474836.01', quoteRate: '1' },
    { quoteMinCents: 'Price is higher than the allowed limit' },
  ],
  [
    { quoteMinCents: '10.555', quoteRate: '1' },
    { quoteMinCents: 'Price must have at most 2 decimal places' },
  ],
  [{ ...range, quoteMinCents: '10', quoteMaxCents: '10' }, { quoteMaxCents: 'Max must be higher than Min' }],
  [{ ...range, quoteMinCents: '10', quoteMaxCents: '9' }, { quoteMaxCents: 'Max must be higher than Min' }],
  [{ ...range, quoteMaxCents: '10' }, { quoteMinCents: required }],
  [
    { ...range, quoteMinCents: '19.99', quoteMaxCents: 'x' },
    { quoteMaxCents: 'Please enter a valid max price' },
  ],
])('%j gives %j', (values, problems) => {
  expect(check(values)).toEqual(problems);
});

it('sends the number that was checked, and whole cents', () => {
  const sent = transformPostServiceForm({
    ...valid,
    id: '7',
    profilePhoto: 'file:///a.jpg',
    yearFounded: '1999.0',
    quoteMinCents: '19.99',
    quoteMaxCents: '',
  });
  expect(sent).toMatchObject({ yearFounded: 1999, quoteMinCents: 1999, quoteMaxCents: undefined });
  expect(sent).not.toHaveProperty('id');
  expect(sent).not.toHaveProperty('profilePhoto');
  expect(sent).not.toHaveProperty('pricing');
});
