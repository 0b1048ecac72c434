import {
  CHANGE_EMAIL_MUTATION,
  GENERATE_EMAIL_MFA_CHALLENGE,
  GenerateMultifactorChallengeDocument,
} from '@/graphql/generated/account-details';
import type { MultifactorHeaderInfo } from '@/graphql/generated/schema';
import { TestBackend } from '../../testing/testBackend';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const person = (account: string) => backend.world.people.named(account);
const lastLetter = () => backend.world.outbox.list()[0];
const open = async (link = '') => (await backend.send('GET', link)).status;

/** Answers the code of a refusal. */
async function change(as: string, email: string, multifactorHeaderInfo?: MultifactorHeaderInfo) {
  const variables = { userId: '1', email, multifactorHeaderInfo };
  const { errors } = await backend.ask(CHANGE_EMAIL_MUTATION, variables, { as });
  return errors?.[0]?.extensions?.code;
}

it('changes an address only when the newest link is opened', async () => {
  await change('buyer', 'stranger@example.org');
  const mistyped = lastLetter();
  await change('buyer', ' New@Example.org');
  const newest = lastLetter();
  expect(newest?.to).toBe('new@example.org');
  expect(person('buyer').email).toBe('buyer@lindora.test');

  expect(await open(mistyped?.link)).toBe(410);
  expect(await open(newest?.link)).toBe(200);
  expect(person('buyer')).toMatchObject({ email: 'new@example.org', emailConfirmed: true });
  expect(await open(newest?.link)).toBe(410);
});

it('refuses what is no address or somebody else’s, and any other before the first is confirmed', async () => {
  expect(await change('buyer', 'new')).toBe('INVALID_INPUT');
  expect(await change('buyer', 'seller@lindora.test')).toBe('EMAIL_IN_USE');
  expect(await change('unconfirmed', 'new@example.org')).toBe('CHANGE_EMAIL_DISALLOWED');
  expect(backend.world.outbox.list()).toEqual([]);

  expect(await change('unconfirmed', 'unconfirmed@lindora.test')).toBeUndefined();
  expect(person('unconfirmed').emailConfirmed).toBe(false);
  await open(lastLetter()?.link);
  expect(person('unconfirmed').emailConfirmed).toBe(true);
});

it('takes a code from people with a second step, by phone or by mail to the current address', async () => {
  const as = 'code';
  expect(await change(as, 'new@example.org')).toBe('OTP_CHALLENGE');
  const phone = await backend.ask(GenerateMultifactorChallengeDocument, {}, { as });
  const proof = { ...phone.data?.generateMultifactorChallenge, otp: lastLetter()?.code };
  expect(await change(as, 'new@example.org', { ...proof, otp: '12' })).toBe('INVALID_CODE');
  expect(await change(as, 'new@example.org', proof)).toBeUndefined();
  expect(await change(as, 'new@example.org', proof)).toBeUndefined();
  expect(await change(as, 'other@example.org', proof)).toBe('INVALID_CODE');

  const askByMail = (phoneNumber: string) =>
    backend.ask(
      GENERATE_EMAIL_MFA_CHALLENGE,
      { userId: '1', countryCode: '1', phoneNumber, type: 'OTP' },
      { as },
    );
  expect((await askByMail('2175550105')).errors).toMatchObject([
    { extensions: { code: 'INVALID_PHONE_NUMBER' } },
  ]);
  const mail = await askByMail('2175550104');
  expect(lastLetter()?.to).toBe('code@lindora.test');
  const mailProof = { ...mail.data?.generateEmailMultifactorChallenge, otp: lastLetter()?.code };
  expect(await change(as, 'other@example.org', mailProof)).toBeUndefined();
});
