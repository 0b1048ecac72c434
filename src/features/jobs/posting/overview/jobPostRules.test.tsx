import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { IntlProvider } from 'react-intl';
import { ValidationError } from 'yup';
import { JobApplyMethod, WageType } from '@/graphql/generated/schema';
import { createJobPost, type JobPost } from '../JobPost';
import { transformDetailsSection } from './transformJobPost';
import { usePostJobOverviewValidationSchema } from './usePostJobOverviewValidationSchema';

const wrapper = ({ children }: PropsWithChildren) => <IntlProvider locale="en">{children}</IntlProvider>;

const complete: Partial<JobPost> = {
  title: 'Cook',
  postCode: '62704',
  description: 'x'.repeat(150),
  category: '25',
  employmentType: 'PART_TIME',
  employer: 'Prairie Table',
  applyMethodValue: 'https://table.test',
};

/** As formik hands a form over: empty fields are missing. */
function check(changes: Partial<JobPost>): string | undefined {
  const { postJobOverviewSchema } = renderHook(usePostJobOverviewValidationSchema, { wrapper }).result
    .current;
  const values = Object.entries({ ...createJobPost(), ...complete, ...changes });
  try {
    postJobOverviewSchema.validateSync(Object.fromEntries(values.filter(([, value]) => value !== '')));
    return undefined;
  } catch (error) {
    return error instanceof ValidationError ? error.message : String(error);
  }
}

const { Email, Phone } = JobApplyMethod;
const { Range, FixedAmount } = WageType;

it.each<[Partial<JobPost>, string | undefined]>([
  [{}, undefined],
  [{ postCode: '6270' }, 'Please enter a valid zip code'],
  [{ postCode: '6270a' }, 'Please enter a valid zip code'],
  [{ postCode: '' }, 'This field is required'],
  [{ description: 'x'.repeat(149) }, 'The job description must be at least 150 characters'],
  [{ description: 'x'.repeat(5001) }, 'The job description must be at most 5000 characters'],
  [{ applyMethodValue: '' }, 'Application URL is required'],
  [{ applyMethodValue: 'table' }, 'The application URL should be a valid URL'],
  [{ applyMethodType: Email, applyMethodValue: 'table' }, 'Contact email must be valid'],
  [{ applyMethodType: Email, applyMethodValue: '' }, 'Contact email is required'],
  [{ applyMethodType: Phone, applyMethodValue: '' }, 'Contact phone number is required'],
  [{ wageType: FixedAmount }, 'Amount is required'],
  [{ wageType: Range, wageMinAmount: '20' }, 'Max amount is required'],
  [{ wageType: Range, wageMinAmount: '20', wageMaxAmount: '20' }, 'Max must be higher than Min'],
  [{ wageType: Range, wageMinAmount: '9', wageMaxAmount: '10' }, undefined],
  [{ wageType: Range, wageMinAmount: '0', wageMaxAmount: '0' }, undefined],
  [{ wageMinAmount: '.' }, 'Please enter a number'],
])('answers %j with "%s"', (changes, message) => {
  expect(check(changes)).toBe(message);
});

it('sends a second amount for a range only', () => {
  const post = { ...createJobPost(), wageMinAmount: '20', wageMaxAmount: '30' };
  expect(transformDetailsSection({ ...post, wageType: FixedAmount }).wageMaxAmountDollars).toBeUndefined();
  expect(transformDetailsSection({ ...post, wageType: Range }).wageMaxAmountDollars).toBe('30');
});
