import { ChangePhoneNumberConfirmDocument, ChangePhoneNumberDocument } from '@/graphql/generated/account';
import { GetAuthUserDocument } from '@/graphql/generated/session';
import { TestBackend } from '../../testing/testBackend';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const as = 'phone';
const countryCode = 1;
const phoneNumber = '2175550199';

async function sendCode(number = phoneNumber) {
  const { data, errors } = await backend.ask(
    ChangePhoneNumberDocument,
    { phoneNumber: number, countryCode },
    { as },
  );
  const [letter] = backend.world.outbox.list();
  return {
    referenceId: data?.changePhoneNumber?.referenceId ?? '',
    otp: letter?.code ?? '',
    to: letter?.to,
    code: errors?.[0]?.extensions?.code,
  };
}

async function confirm(otp: string, referenceId: string, { number = phoneNumber, by = as } = {}) {
  const variables = { phoneNumber: number, countryCode, otp, referenceId };
  const { errors } = await backend.ask(ChangePhoneNumberConfirmDocument, variables, { as: by });
  return errors?.[0]?.extensions?.code;
}

const readProfile = async () => (await backend.ask(GetAuthUserDocument, undefined, { as })).data?.me?.profile;

it('takes a new number only with the code that was sent to it', async () => {
  const before = { phoneNumber: '2175550121', isPhoneNumberVerified: false };
  const { referenceId, otp, to } = await sendCode();
  expect(to).toBe(phoneNumber);

  expect(await confirm(otp === '000000' ? '111111' : '000000', referenceId)).toBe('INVALID_CODE');
  expect(await confirm(otp, referenceId, { number: '2175550198' })).toBe('INVALID_CODE');
  expect(await confirm(otp, referenceId, { by: 'buyer' })).toBe('INVALID_CODE');
  expect(await readProfile()).toMatchObject(before);

  expect(await confirm(otp, referenceId)).toBeUndefined();
  // The answer got lost.
  expect(await confirm(otp, referenceId)).toBeUndefined();
  expect(await readProfile()).toMatchObject({ phoneNumber, isPhoneNumberVerified: true });
});

it.each(['', '217555019', '12175550199', '0175550199'])('sends nothing to "%s"', async (number) => {
  expect(await sendCode(number)).toMatchObject({ code: 'INVALID_PHONE_NUMBER', to: undefined });
});
