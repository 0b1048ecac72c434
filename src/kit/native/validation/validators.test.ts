import { act, renderHook } from '@testing-library/react-native';
import { useValidated } from './useValidated';
import {
  EmailSpellingValidator,
  EmailValidator,
  isValidUserId,
  MaxLengthValidator,
  MinLengthValidator,
  OnlyNumbersValidator,
  PhoneValidator,
  RequiredValidator,
  SocialSecurityValidator,
  VanityUrlValidator,
  ZipCodeValidator,
} from './validators';

const passes = (validator: typeof RequiredValidator) => (text: string) =>
  validator(text).then(
    () => true,
    () => false,
  );

it.each([
  ['required texts', RequiredValidator, [' ', 'a'], ['']],
  [
    'email addresses',
    EmailValidator,
    ['', 'ann@lindora.test', 'a.b+c@mail.example.org', 'ann@127.0.0.1', `${'a'.repeat(64)}@b.co`],
    [
      'ann',
      'ann@lindora',
      'ann@b.c',
      '.ann@b.co',
      '_ann@b.co',
      'a..b@b.co',
      'a@b@c.co',
      `${'a'.repeat(65)}@b.co`,
    ],
  ],
  [
    'the spelling of mail domains',
    EmailSpellingValidator,
    [
      '',
      'ann',
      'ann@gmail.com',
      'ann@mail.com',
      'ann@Yahoo.com',
      'ann@lindora.test',
      'ann@oakwood-school.org',
    ],
    ['ann@gmal.com', 'ann@gmaill.com', 'ann@Gnail.com', 'ann@hotmail.con', 'ann@lindera.test'],
  ],
  ['ZIP codes', ZipCodeValidator, ['', '02134', '02134-1234'], ['0213', '02134-12', '02134 1234']],
  ['Social Security numbers', SocialSecurityValidator, ['', '123-45-6789'], ['123456789', '123-45-678']],
  [
    'phone numbers',
    PhoneValidator,
    ['', '5551234567', '(555) 123-4567', '+555.123.45678'],
    ['555123456', '555 123 45a7'],
  ],
  ['digits', OnlyNumbersValidator, ['', '0123'], ['12a', '1 2']],
  ['profile links', VanityUrlValidator, ['ab-1', 'a1'], ['', 'a', '-ab', 'a b']],
  ['lower limits', MinLengthValidator(5), ['12345'], ['', '1234']],
  ['upper limits', MaxLengthValidator(3), ['', '123'], ['1234']],
])('judges %s', async (_what, validator, valid, invalid) => {
  expect(await Promise.all(valid.map(passes(validator)))).toEqual(valid.map(() => true));
  expect(await Promise.all(invalid.map(passes(validator)))).toEqual(invalid.map(() => false));
});

it('tells the first thing that is wrong, and nothing once all is right', async () => {
  const { result } = renderHook(() =>
    useValidated([OnlyNumbersValidator, RequiredValidator, MinLengthValidator(5)], 'Wrong code'),
  );
  expect(result.current.error).toBe('Wrong code');
  const messages: (string | null)[] = [];
  for (const text of ['', '12a', '1234', '12345']) {
    await act(async () => {
      messages.push(await result.current.validate(text));
    });
  }
  expect(messages).toEqual([
    'This field is required',
    'Please enter only numbers',
    'Must be 5 characters or more',
    null,
  ]);
  expect(result.current.error).toBeNull();
});

it('knows ids of people', () => {
  expect(['17', 17, '0', 'abc', undefined].map(isValidUserId)).toEqual([true, true, false, false, false]);
});
