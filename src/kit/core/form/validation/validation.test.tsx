import { renderHook } from '@testing-library/react-native';
import { validateYupSchema, yupToFormErrors } from 'formik';
import { IntlProvider } from 'react-intl';
import { type AnyObjectSchema, object } from 'yup';
import { useChangePasswordValidation } from './passwordValidation';
import { useAddressValidation } from './useAddressValidation';
import { useDobValidation } from './useDobValidation';
import { useNameValidation } from './useNameValidation';
import { useNumericRangeValidation } from './useNumericRangeValidation';
import { usePhoneNumberValidation } from './usePhoneNumberValidation';
import { useZipCodeValidation, zipCodeValidationSchema } from './zipCodeValidation';

/** What a form shows for the values. */
async function errorsOf(useSchema: () => AnyObjectSchema, values: object) {
  const { result } = renderHook(useSchema, {
    wrapper: ({ children }) => <IntlProvider locale="en">{children}</IntlProvider>,
  });
  try {
    await validateYupSchema(values, result.current);
    return {};
  } catch (error) {
    return yupToFormErrors(error);
  }
}

const forms = {
  dob: () => object({ field: useDobValidation() }),
  phone: () => object({ field: usePhoneNumberValidation() }),
  zip: () => object({ field: useZipCodeValidation().fields.zipCode }),
  silentZip: () => object({ field: zipCodeValidationSchema }),
  state: () => object({ field: useAddressValidation().fields.state }),
  name: () => object({ field: useNameValidation().fields.name }),
};

const usePriceValidation = () => useNumericRangeValidation({ lowerBound: 10, upperBound: 2000 });

const invalidDob = 'Please enter a valid date of birth';
const invalidPhone = 'Please enter valid phone number';
const invalidZip = 'Please enter a valid ZIP Code';
const notAName = "That doesn't seem to be a valid name. Please try again";

test.each<[keyof typeof forms, string, string | undefined]>([
  ['dob', '', invalidDob],
  ['dob', '02301990', undefined],
  ['dob', '13011990', invalidDob],
  ['dob', '01/01/1990', invalidDob],
  ['phone', '', undefined],
  ['phone', '5551234567', undefined],
  ['phone', '(555) 123-4567', invalidPhone],
  ['zip', '', invalidZip],
  ['zip', '62701', undefined],
  ['zip', '62701-1234', invalidZip],
  ['silentZip', '', ' '],
  ['silentZip', '6270', ' '],
  ['silentZip', '62701', undefined],
  ['state', 'IL', undefined],
  ['state', 'il', undefined],
  ['state', 'Il', ' '],
  ['state', 'ILL', ''],
  ['state', '', ''],
  ['name', '', 'This field is required.'],
  ['name', 'a'.repeat(30), undefined],
  ['name', `${'a'.repeat(31)}@lindora.test`, 'Please enter 30 or fewer characters.'],
  ['name', 'ann@lindora.test', notAName],
  ['name', '"ann smith"@lindora.test', notAName],
  ['name', 'ann@Lindora.test', undefined],
  ['name', 'Ann, ann@lindora.test', undefined],
  ['name', 'https://lindora.test/p/1?a=b#c', notAName],
  ['name', '//10.0.0.1:80', notAName],
  ['name', 'lindora.test', undefined],
  ['name', '5551234567', notAName],
  ['name', '555123456', undefined],
])('%s "%s": %s', async (form, value, message) => {
  const errors = await errorsOf(forms[form], { field: value });
  expect(errors).toEqual(message === undefined ? {} : { field: message });
});

test('a name made to keep the pattern busy is judged at once', async () => {
  const start = Date.now();
  await errorsOf(forms.name, { field: `//${'a.'.repeat(500)}!` });
  expect(Date.now() - start).toBeLessThan(500);
});

test('a new password has to be long enough and repeated', async () => {
  const required = 'This field is required';
  const mismatch = 'You must type the same password each time.';
  expect(await errorsOf(useChangePasswordValidation, {})).toEqual({
    new: required,
    current: required,
    confirm: required,
  });
  expect(
    await errorsOf(useChangePasswordValidation, { current: 'x', new: 'short', confirm: 'short' }),
  ).toEqual({ new: 'Please enter 6 or more characters.' });
  expect(
    await errorsOf(useChangePasswordValidation, { current: 'x', new: 'long enough', confirm: 'long' }),
  ).toEqual({ confirm: mismatch });
});

test.each([
  [{}, {}],
  [{ min: '$10', max: '$1,500' }, {}],
  [{ max: '$1,500' }, {}],
  [{ min: '5' }, { min: 'Please enter 10 or more' }],
  [{ max: '2,500' }, { max: 'Please enter 2,000 or less' }],
  [{ min: '100', max: '50' }, { max: 'The maximum is less than the minimum' }],
  [{ min: '1.2.3' }, { min: 'Please enter a number' }],
])('the range %o: %o', async (range, errors) => {
  expect(await errorsOf(usePriceValidation, range)).toEqual(errors);
});
