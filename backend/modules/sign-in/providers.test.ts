import { ConnectFacebookAccountDocument } from '@/graphql/generated/account';
import { GetAuthUserDocument } from '@/graphql/generated/session';
import {
  FederatedLoginDocument,
  type FederatedLoginMutationVariables,
  GetFederatedLoginInfoDocument,
} from '@/graphql/generated/sign-in';
import { TestBackend } from '../../testing/testBackend';
import type { Provider } from './providers';

const backend = new TestBackend();
beforeEach(() => backend.reset());

/** What a provider's package and its page do. Google isn't told the state. */
async function choose(provider: Provider, choice: string) {
  const { data } = await backend.ask(GetFederatedLoginInfoDocument, { clientType: 'web', provider });
  const { state, redirectUri } = data?.federatedLoginInfo ?? {};
  const asked = { provider, ...(provider !== 'Google' && { state }) };
  const { page, key } = await (await backend.send('POST', '/provider-sign-in', asked)).json();
  expect(page).not.toContain(key);
  await backend.send('POST', page, `choice=${choice}`);
  const outcome = () => backend.send('POST', '/provider-sign-in-outcome', { key });
  const { status, proof } = await (await outcome()).json();
  expect((await outcome()).status).toBe(410);
  return { status, login: { state, redirectUri, code: proof } };
}

async function logIn(variables: FederatedLoginMutationVariables) {
  const { data, errors } = await backend.ask(FederatedLoginDocument, variables);
  return { session: data?.federatedLogin, code: errors?.[0]?.extensions?.code };
}

const user = JSON.stringify({ name: { firstName: 'Rob', lastName: '' }, email: 'rob@mail.test' });

it('signs an existing person in and a new one up, and knows both again', async () => {
  expect((await logIn((await choose('Google', 'maya&email=on')).login)).session).toMatchObject({
    id: 101,
    isSignUp: false,
  });
  const first = await logIn((await choose('Apple', 'robin&email=on')).login);
  expect(first.session?.isSignUp).toBe(true);
  const again = await logIn((await choose('Apple', 'robin')).login);
  expect(again.session).toMatchObject({ id: first.session?.id, isSignUp: false });
  expect((await logIn((await choose('Google', 'sam&email=on')).login)).code).toBe('ACCOUNT_DELETED');
});

it('takes a proof once, in time, and only with the state it was asked for with', async () => {
  const { login } = await choose('Facebook', 'maya&email=on');
  const other = await choose('Facebook', 'robin&email=on');
  expect((await logIn({ ...login, state: other.login.state })).code).toBe('INVALID_PROOF');
  expect((await logIn({ ...login, code: 'guess' })).code).toBe('INVALID_PROOF');
  expect((await logIn(login)).session?.id).toBe(101);
  expect((await logIn(login)).code).toBe('INVALID_PROOF');
  backend.clock.advance({ minutes: 11 });
  expect((await logIn(other.login)).code).toBe('INVALID_PROOF');
  expect((await choose('Facebook', 'cancel')).status).toBe('cancelled');
  expect((await choose('Facebook', 'fail')).status).toBe('failed');
});

it('asks for an address that was kept back, and takes nobody’s account for a typed one', async () => {
  const { login } = await choose('Apple', 'robin');
  expect((await logIn(login)).code).toBe('NO_EMAIL_PROVIDED');
  const taken = user.replace('rob@mail.test', 'buyer@lindora.test');
  expect((await logIn({ ...login, user: taken })).code).toBe('EMAIL_IN_USE');
  const { session } = await logIn({ ...login, user });
  expect(backend.world.people.get(session?.id ?? 0)).toMatchObject({ name: 'Rob', emailConfirmed: false });
  expect(backend.world.outbox.list()[0]?.to).toBe('rob@mail.test');
});

it('connects Facebook to one account only', async () => {
  const connect = async (as: string) => {
    const { login } = await choose('Facebook', 'robin');
    return backend.ask(ConnectFacebookAccountDocument, { accessToken: login.code }, { as });
  };
  expect((await connect('buyer')).errors).toBeUndefined();
  const { data } = await backend.ask(GetAuthUserDocument, undefined, { as: 'buyer' });
  expect(data?.me?.account?.facebookId).toBeTruthy();
  expect((await connect('seller')).errors?.[0]?.extensions?.code).toBe('FACEBOOK_IN_USE');
});
