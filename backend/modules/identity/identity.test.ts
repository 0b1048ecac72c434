import {
  CERTALO_APPLICATION_QUERY,
  SUBMIT_CERTALO_VERIFICATION_MUTATION,
} from '@/graphql/generated/identity';
import { GetAuthUserDocument } from '@/graphql/generated/session';
import { TestBackend } from '../../testing/testBackend';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const profile = async () => (await backend.ask(GetAuthUserDocument, {}, { as: 'buyer' })).data?.me?.profile;

const submit = (token: string, as: string) =>
  backend.ask(
    SUBMIT_CERTALO_VERIFICATION_MUTATION,
    { token, scanService: 'onfido', userAcceptedToS: true },
    { as },
  );

it('takes photos from their own applicant only, and knows the result a little later', async () => {
  const { data } = await backend.ask(CERTALO_APPLICATION_QUERY, {}, { as: 'buyer' });
  const token = data?.certaloApplication?.applicantId ?? '';
  expect((await submit(token, 'seller')).errors).toHaveLength(1);
  expect(await profile()).toMatchObject({ certaloVerificationStatus: 'JOIN_CERTALO' });

  expect((await submit(token, 'buyer')).errors).toBeUndefined();
  expect(await profile()).toMatchObject({
    certaloVerificationStatus: 'CERTALO_PENDING',
    isCertaloVerified: false,
  });
  backend.world.clock.advance({ minutes: 1 });
  expect(await profile()).toMatchObject({
    certaloVerificationStatus: 'CERTALO_VERIFIED',
    isCertaloVerified: true,
  });
});
