import { SelfDeactivateDocument, SelfDeleteDocument } from '@/graphql/generated/account-closing';
import { CHANGE_PASSWORD_MUTATION } from '@/graphql/generated/account-details';
import {
  RequestAuthenticatedOtpDocument,
  ValidateCaptchaDocument,
  VerifyAuthenticatedOtpDocument,
  VerifyCurrentEmailAuthenticatedDocument,
} from '@/graphql/generated/challenges';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { RESET_PASSWORD_MUTATION } from '@/graphql/generated/passwords';
import { PUBLIC_PROFILE_USER_LISTINGS_QUERY } from '@/graphql/generated/profiles';
import { GetAuthUserDocument, JwtTokenRefreshDocument, LogoutDocument } from '@/graphql/generated/session';
import {
  LoginWithEmailDocument,
  type LoginWithEmailMutation,
  type LoginWithEmailMutationVariables,
  RequestLoginOtpDocument,
  SignUpWithEmailDocument,
  VerifyCurrentEmailDocument,
} from '@/graphql/generated/sign-in';
import { SEEDED_PASSWORD } from '../../people/seededPeople';
import { TestBackend } from '../../testing/testBackend';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const password = SEEDED_PASSWORD;
const emailOf = (account: string) => `${account}@lindora.test`;

const logIn = async (account: string, more: Partial<LoginWithEmailMutationVariables> = {}) => {
  const { data, errors } = await backend.ask(LoginWithEmailDocument, {
    email: emailOf(account),
    password,
    ...more,
  });
  return { answer: data?.loginWithEmail, code: errors?.[0]?.extensions?.code, errors };
};

type Answer = LoginWithEmailMutation['loginWithEmail'];

const sessionOf = (answer?: Answer) => {
  if (!answer || !('jwtToken' in answer)) throw new Error('No session');
  return answer;
};

const lastLetter = () => {
  const [letter] = backend.world.outbox.list();
  if (!letter) throw new Error('Nothing was sent');
  return letter;
};

const isLoggedIn = async (jwtToken: string) => {
  const { data } = await backend.ask(GetAuthUserDocument, undefined, { jwtToken });
  return Boolean(data?.me);
};

describe('a log-in by e-mail', () => {
  it('opens a session, which renews itself and ends with the log-out', async () => {
    const { answer } = await logIn('buyer', { email: ' Buyer@Lindora.test ' });
    const { jwtToken, refreshToken } = sessionOf(answer);
    expect(await isLoggedIn(jwtToken)).toBe(true);

    backend.clock.advance({ minutes: 11 });
    expect(await isLoggedIn(jwtToken)).toBe(false);
    const { data } = await backend.ask(JwtTokenRefreshDocument, { jwtToken, refreshToken }, { jwtToken });
    const renewed = data?.jwtTokenRefresh;
    if (!renewed) throw new Error('Not renewed');
    expect(await isLoggedIn(renewed.jwtToken)).toBe(true);

    await backend.ask(LogoutDocument, undefined, { jwtToken: renewed.jwtToken });
    expect(await isLoggedIn(renewed.jwtToken)).toBe(false);
    const { errors } = await backend.ask(JwtTokenRefreshDocument, renewed);
    expect(errors).toMatchObject([
      { message: expect.stringMatching(/401$/), extensions: { code: 'UNAUTHENTICATED' } },
    ]);
  });

  it.each([
    ['a wrong password', 'buyer', { password: 'guess' }, 'INVALID_CREDENTIALS'],
    ['an unknown address', 'nobody', {}, 'INVALID_CREDENTIALS'],
    ['a neighbour without log-in', 'aaron.wells', {}, 'INVALID_CREDENTIALS'],
    ['a deleted account', 'deleted', {}, 'ACCOUNT_DELETED'],
    ['a disabled account', 'disabled', {}, 'ACCOUNT_DISABLED'],
    ['the older second step', 'oldcode', {}, 'MFA_REQUIRED'],
    ['an unconfirmed address', 'unconfirmed', {}, 'EMAIL_VERIFICATION_REQUIRED'],
  ])('is refused for %s', async (_, account, more, code) => {
    const { answer, errors } = await logIn(account, more);
    expect(answer).toBeNull();
    const record = {
      error: { error_code: code, title: expect.any(String), description: expect.any(String) },
    };
    expect(errors).toMatchObject([{ extensions: { code, exception: { originalError: record } } }]);
  });

  it('slows a guesser down, but nobody else', async () => {
    const guesses = Array.from({ length: 11 }, (_, turn) => logIn('buyer', { password: `guess ${turn}` }));
    const codes = (await Promise.all(guesses)).map(({ code }) => code);
    expect(codes.filter((code) => code === 'INVALID_CREDENTIALS')).toHaveLength(10);
    expect((await logIn('buyer')).code).toBe('TOO_MANY_ATTEMPTS');
    expect((await logIn('buyer2')).code).toBeUndefined();
    backend.clock.advance({ minutes: 2 });
    expect((await logIn('buyer')).code).toBeUndefined();
  });

  it('brings a deactivated account back', async () => {
    expect((await logIn('deactivated')).answer).toMatchObject({ id: 119 });
    expect(backend.world.people.named('deactivated').state).toBe('active');
  });
});

describe('an account that its owner closes', () => {
  const notes = 'Other. ';
  const ways = {
    deactivate: (jwtToken: string) => backend.ask(SelfDeactivateDocument, { data: { notes } }, { jwtToken }),
    delete: (jwtToken: string) => backend.ask(SelfDeleteDocument, { input: { notes } }, { jwtToken }),
  };
  const close = async (way: keyof typeof ways) => {
    const here = sessionOf((await logIn('seller')).answer);
    const elsewhere = sessionOf((await logIn('seller')).answer);
    for (const _ of ['first', 'again, as the answer got lost']) {
      expect((await ways[way](here.jwtToken)).errors).toBeUndefined();
    }
    expect([await isLoggedIn(here.jwtToken), await isLoggedIn(elsewhere.jwtToken)]).toEqual([false, false]);
    const { jwtToken } = here;
    // The session lives on until the app logs out, but reads nothing on the website's pages either.
    const jobs = await backend.send('GET', '/my-jobs', undefined, {
      headers: { cookie: `jwt_token=${jwtToken}` },
    });
    expect(await jobs.text()).toContain('Log in to see your jobs');
    expect((await backend.ask(LogoutDocument, undefined, { jwtToken })).data).toEqual({ logout: true });
    const { refreshToken } = here;
    expect((await backend.ask(JwtTokenRefreshDocument, { jwtToken, refreshToken })).errors).toHaveLength(1);
  };
  const countItems = async () => {
    const seller = backend.world.people.named('seller').id;
    const input = { searchParams: [{ key: 'q', value: 'skillet' }] };
    const { data } = await backend.ask(GetModularFeedDocument, { input });
    const profile = await backend.ask(PUBLIC_PROFILE_USER_LISTINGS_QUERY, { userId: String(seller) });
    const found = data?.modularFeed?.looseTiles?.filter(
      (tile) => tile.__typename === 'ModularFeedTileListing',
    );
    return [found?.length, profile.data?.userListings?.listings?.length];
  };

  it('takes what they sell away, and gives it back with the next log-in', async () => {
    const before = await countItems();
    await close('deactivate');
    expect(await countItems()).toEqual([0, 0]);
    expect((await logIn('seller')).code).toBeUndefined();
    expect(await countItems()).toEqual(before);
  });

  it('stays closed once it is deleted', async () => {
    await close('delete');
    expect(lastLetter()).toMatchObject({ to: emailOf('seller'), subject: 'Your account will be deleted' });
    expect(await countItems()).toEqual([0, 0]);
    expect((await logIn('seller')).code).toBe('ACCOUNT_DELETED');
  });

  it('can be deleted after it was deactivated, but not the other way round', async () => {
    const { jwtToken } = sessionOf((await logIn('seller')).answer);
    await ways.deactivate(jwtToken);
    expect((await ways.delete(jwtToken)).errors).toBeUndefined();
    expect((await ways.deactivate(jwtToken)).errors).toMatchObject([
      { extensions: { code: 'UNAUTHENTICATED' } },
    ]);
    expect((await logIn('seller')).code).toBe('ACCOUNT_DELETED');
  });
});

describe('a second step', () => {
  const askForCode = async (account: string, mfaType: 'PHONE' | 'EMAIL') => {
    const { data } = await backend.ask(RequestLoginOtpDocument, {
      email: emailOf(account),
      password,
      mfaType,
    });
    return { mfaReferenceId: data?.requestLoginOTP?.mfaReferenceId ?? '', mfaCode: lastLetter().code ?? '' };
  };

  it('offers what the person has, masked', async () => {
    const phoneOption = { type: 'PHONE', redactedDisplayText: '0104' };
    expect((await logIn('code')).answer).toMatchObject({
      phoneOption,
      emailOption: { type: 'EMAIL', redactedDisplayText: 'c••••@lindora.test' },
    });
    expect((await logIn('mailcode')).answer).toMatchObject({ phoneOption: null });
  });

  it('takes the newest code, once, after few attempts, for this person', async () => {
    const older = await askForCode('code', 'PHONE');
    const newest = await askForCode('code', 'EMAIL');
    expect((await logIn('code', older)).code).toBe('INVALID_CODE');
    expect((await logIn('mailcode', newest)).code).toBe('INVALID_CODE');
    expect(sessionOf((await logIn('code', newest)).answer).id).toBe(104);
    // The answer may have got lost.
    expect(sessionOf((await logIn('code', newest)).answer).id).toBe(104);
    backend.clock.advance({ minutes: 3 });
    expect((await logIn('code', newest)).code).toBe('EXPIRED_OTP');

    const guessed = await askForCode('code', 'PHONE');
    const wrong = { ...guessed, mfaCode: guessed.mfaCode === '000000' ? '111111' : '000000' };
    for (let turn = 0; turn < 5; turn += 1) expect((await logIn('code', wrong)).code).toBe('INVALID_CODE');
    expect((await logIn('code', guessed)).code).toBe('EXPIRED_OTP');
  });

  it('can be a link in a mail, which works once', async () => {
    const challengeId = 'any';
    await backend.ask(VerifyCurrentEmailDocument, { email: emailOf('unconfirmed'), password, challengeId });
    const { link = '' } = lastLetter();
    expect((await backend.send('GET', link)).status).toBe(200);
    expect((await backend.send('GET', link)).status).toBe(410);
    expect(sessionOf((await logIn('unconfirmed')).answer).id).toBe(117);
  });
});

describe('a new account', () => {
  const signUp = async (email: string, newPassword = 'secret1') => {
    const { data, errors } = await backend.ask(SignUpWithEmailDocument, {
      name: 'New',
      email,
      password: newPassword,
    });
    return { session: data?.signUpWithEmail, code: errors?.[0]?.extensions?.code };
  };

  it('is signed in at once, unless the address is taken or something is missing', async () => {
    const { session } = await signUp('new@lindora.test');
    expect(await isLoggedIn(session?.jwtToken ?? '')).toBe(true);
    expect((await signUp('NEW@lindora.test')).session?.id).toBe(session?.id);
    expect((await signUp('new@lindora.test', 'secret2')).code).toBe('EMAIL_IN_USE');
    backend.clock.advance({ minutes: 11 });
    expect((await signUp('new@lindora.test')).code).toBe('EMAIL_IN_USE');
    expect((await signUp('new')).code).toBe('INVALID_INPUT');
    expect((await signUp('other@lindora.test', 'short')).code).toBe('INVALID_PASSWORD');

    backend.reset();
    const { errors } = await backend.ask(
      JwtTokenRefreshDocument,
      session ?? { jwtToken: '', refreshToken: '' },
    );
    expect(errors).toMatchObject([{ extensions: { code: 'UNAUTHENTICATED' } }]);
  });

  it('is one of few from the same device', async () => {
    const all = await Promise.all(
      Array.from({ length: 21 }, (_, count) => signUp(`new${count}@lindora.test`)),
    );
    expect(all.flatMap(({ code }) => code ?? [])).toEqual(['TOO_MANY_ACCOUNTS']);
  });
});

it('sets a new password by a link, signs everybody out, and tells nobody who has an account', async () => {
  const before = sessionOf((await logIn('buyer')).answer);
  const unknown = await backend.ask(RESET_PASSWORD_MUTATION, { email: emailOf('nobody') });
  expect(backend.world.outbox.list()).toEqual([]);
  expect(await backend.ask(RESET_PASSWORD_MUTATION, { email: emailOf('buyer') })).toEqual(unknown);

  const { link = '' } = lastLetter();
  expect((await backend.send('POST', link, 'password=short')).status).toBe(400);
  // The second time because the answer got lost.
  expect((await backend.send('POST', link, 'password=changed1')).status).toBe(200);
  expect((await backend.send('POST', link, 'password=changed1')).status).toBe(200);
  expect((await backend.send('POST', link, 'password=changed2')).status).toBe(410);
  expect(await isLoggedIn(before.jwtToken)).toBe(false);
  expect((await logIn('buyer')).code).toBe('INVALID_CREDENTIALS');
  expect(sessionOf((await logIn('buyer', { password: 'changed1' })).answer).id).toBe(101);
});

it('changes a password for who knows the old one, and signs out everybody else who does', async () => {
  const [mine, other] = [sessionOf((await logIn('buyer')).answer), sessionOf((await logIn('buyer')).answer)];
  const change = async (oldPassword: string, newPassword: string) => {
    const variables = { userId: '102', oldPassword, newPassword };
    const { data, errors } = await backend.ask(CHANGE_PASSWORD_MUTATION, variables, mine);
    return data?.changePassword ?? errors?.[0]?.extensions?.code;
  };
  expect(await change('guess', 'changed1')).toBe('INVALID_CURRENT_PASSWORD');
  expect(await change(password, 'short')).toBe('INVALID_PASSWORD');
  expect(await isLoggedIn(other.jwtToken)).toBe(true);

  // The second time as if the answer had got lost.
  for (const _ of [1, 2]) expect(await change(password, 'changed1')).toBe(true);
  expect(await isLoggedIn(mine.jwtToken)).toBe(true);
  expect(await isLoggedIn(other.jwtToken)).toBe(false);
  expect((await logIn('buyer')).code).toBe('INVALID_CREDENTIALS');
  expect(sessionOf((await logIn('buyer', { password: 'changed1' })).answer).id).toBe(101);
  expect((await logIn('buyer2')).code).toBeUndefined();
});

describe('an operation that demands proof', () => {
  const ask = (headers?: Record<string, string>) =>
    backend.ask(GetAuthUserDocument, undefined, { as: 'buyer', headers });
  const demand = (effect: string) =>
    backend.send('POST', '/dev/api/disturb', { operation: 'GetAuthUser', effect, once: true });

  const refusedWith = async (code: string) => {
    const { errors } = await ask();
    expect(errors).toMatchObject([{ extensions: { code } }]);
    const exception = errors?.[0]?.extensions?.exception as { originalError: { challengeId: string } };
    return exception.originalError.challengeId;
  };

  it('passes with a solved captcha, which counts once', async () => {
    await demand('captcha');
    await refusedWith('CAPTCHA_REQUIRED');
    const solve = async () => (await backend.send('POST', '/captcha')).text();
    expect((await ask({ 'ld-captcha-token': await solve() })).data?.me?.id).toBe(101);

    const captchaToken = await solve();
    const valid = async () =>
      (await backend.ask(ValidateCaptchaDocument, { captchaToken })).data?.validateCaptcha;
    expect(await valid()).toEqual({ valid: true });
    expect(await valid()).toEqual({ valid: false });
  });

  it('passes once the code is verified', async () => {
    await demand('code');
    const challengeId = await refusedWith('MFA_REQUIRED');
    const as = 'buyer';
    const { data } = await backend.ask(
      RequestAuthenticatedOtpDocument,
      { mfaType: 'PHONE', challengeId },
      { as },
    );
    const sent = data?.requestAuthenticatedOTP;
    if (!sent) throw new Error('No code');
    const verify = async (otp: string) =>
      (await backend.ask(VerifyAuthenticatedOtpDocument, { ...sent, otp, challengeId }, { as })).data;
    expect(await verify('12345')).toEqual({ verifyAuthenticatedOTP: { success: false } });
    await refusedWith('MFA_REQUIRED');
    expect(await verify(lastLetter().code ?? '')).toEqual({ verifyAuthenticatedOTP: { success: true } });
    expect((await ask()).data?.me?.id).toBe(101);
  });

  it('passes once the mailed link is open', async () => {
    await demand('confirmEmail');
    const challengeId = await refusedWith('EMAIL_VERIFICATION_REQUIRED');
    await backend.ask(VerifyCurrentEmailAuthenticatedDocument, { challengeId }, { as: 'buyer' });
    await backend.send('GET', lastLetter().link ?? '');
    expect((await ask()).data?.me?.id).toBe(101);
  });
});
