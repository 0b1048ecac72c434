import { act } from '@testing-library/react-native';
import { openScreen } from '@/domain/testing/openScreen';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { openRequestScreen } from './openRequestScreen';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const captcha = { operationName: 'PostMessage', onSuccess: jest.fn(), onFailure: jest.fn() };
const Chat = () => null;

beforeEach(() => {
  jest.useFakeTimers();
  // Callbacks among the parameters: the waiting request has no other way to hear of the outcome.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

test('tells when a question is gone, however it was closed', async () => {
  await openScreen(Chat, { leadsTo: [LDNavigableRoute.Captcha, 'Help'] });
  const onGone = jest.fn();
  const opening = openRequestScreen('Captcha', captcha, onGone);
  await pass(1000);
  await opening;
  act(() => navigationRef.navigate('Help'));
  await pass(2000);
  expect(onGone).not.toHaveBeenCalled();
  act(() => navigationRef.reset({ index: 0, routes: [{ name: 'Home' }] }));
  await pass(2000);
  expect(onGone).toHaveBeenCalledTimes(1);
});

test('fails where there is no such screen', async () => {
  await openScreen(Chat);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const opening = expect(openRequestScreen('Captcha', captcha)).rejects.toThrow('/captcha');
  await pass(1000);
  await opening;
});
