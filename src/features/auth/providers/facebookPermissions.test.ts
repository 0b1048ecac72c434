import * as provider from '@/platform/services/played/signInProvider';
import { facebookLogin } from '@/platform/services/signInFacebook';
import {
  DeclinedPermissionHandlerType,
  getUngrantedRequiredScope,
  isGrantedScope,
  login,
} from './facebookPermissions';

const { ExplainToReprompt, ManualCollectFallback } = DeclinedPermissionHandlerType;
const askProvider = jest.spyOn(provider, 'askProvider');
const handleGranted = jest.fn();
const handleCanceled = jest.fn();
const scope = ['public_profile', 'email'];
const accepted = { status: 'accepted', proof: 'token', name: 'Ann' } as const;

beforeEach(() => jest.clearAllMocks());

test.each([
  ['nobody minds', undefined, true, [scope], 1],
  ['they want to be asked again', ExplainToReprompt, true, [scope, ['email']], 1],
  ['they don’t', ExplainToReprompt, false, [scope], 1],
  ['the address is collected otherwise', ManualCollectFallback, true, [scope], 0],
])('a declined permission, when %s', async (_, type, answer, asked, grants) => {
  askProvider.mockResolvedValueOnce(accepted).mockResolvedValue({ ...accepted, email: 'ann@mail.test' });
  const callback = () => answer;
  await login({ scope, handleGranted, declinedPermissionOptions: type && { type, callback } });
  await new Promise(setImmediate);
  expect(askProvider.mock.calls.map(([, request]) => request.scope)).toEqual(asked);
  expect(handleGranted).toHaveBeenCalledTimes(grants);
});

test('a failure gives no token, a cancelled log-in is reported', async () => {
  askProvider.mockResolvedValueOnce({ status: 'failed' });
  expect(await login({ scope, handleCanceled })).toBeUndefined();
  expect(handleCanceled).not.toHaveBeenCalled();
  askProvider.mockResolvedValueOnce({ status: 'cancelled' });
  await login({ scope, handleCanceled, handleGranted });
  expect(handleCanceled).toHaveBeenCalledTimes(1);
  expect(handleGranted).not.toHaveBeenCalled();
});

test('only what was asked for can be missing', async () => {
  const asked = { scope: ['email'], requiredScope: ['email', 'friends'] };
  expect(getUngrantedRequiredScope({ ...asked, grantedScope: [] })).toEqual(['email']);
  expect(getUngrantedRequiredScope({ ...asked, grantedScope: ['email'] })).toEqual([]);

  askProvider.mockResolvedValueOnce(accepted);
  await login({ scope });
  expect(await isGrantedScope(['public_profile'])).toBe(true);
  expect(await isGrantedScope(scope)).toBe(false);
  jest.spyOn(facebookLogin, 'graphRequest').mockRejectedValueOnce(new Error('Offline'));
  expect(await isGrantedScope([])).toBe(false);
});
