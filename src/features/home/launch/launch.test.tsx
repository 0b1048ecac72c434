import { renderHook, waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetAppStateDocument, useGetAppStateQuery } from '@/graphql/generated/app';
import { ACKNOWLEDGE_TAKEOVER } from '@/graphql/generated/takeover';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useAppLaunchTasks } from './useAppLaunchTasks';
import { useSequentialTakeOvers } from './useSequentialTakeOvers';

test('the first with something to show ends the row, once in a run of the app', async () => {
  const takeOvers = [jest.fn(() => false), jest.fn(async () => true), jest.fn(() => true)];
  const start = (isReady: boolean) =>
    renderHook((ready: boolean) => useSequentialTakeOvers(takeOvers, [true, ready]), {
      initialProps: isReady,
    });
  const { rerender } = start(false);
  expect(takeOvers[0]).not.toHaveBeenCalled();
  rerender(true);
  start(true);
  await waitFor(() => expect(takeOvers[1]).toHaveBeenCalled());
  expect(takeOvers.map((takeOver) => takeOver.mock.calls.length)).toEqual([1, 1, 0]);
});

function Home() {
  const variables = { hasAuthTokens: true, appVersion: '1', shouldBlockRender: true };
  useGetAppStateQuery({ variables });
  useAppLaunchTasks();
  return null;
}

test('a message of the server opens once, after the terms, also when that can’t be acknowledged', async () => {
  const navigate = jest.spyOn(LDNavigation, 'navigateToActionPath').mockResolvedValue();
  const takeover = { uuid: 'news', takeoverActionPath: 'about' };
  server.answer(GetAppStateDocument, { systemMessages: { takeover } });
  server.answer(ACKNOWLEDGE_TAKEOVER, { acknowledgeTakeover: false });
  await openScreen(Home, { user: { account: { isTermsAccepted: false } } });
  expect(navigate).not.toHaveBeenCalled();
  await openScreen(Home, { user: {} });
  await waitFor(() => expect(navigate.mock.calls).toEqual([['about']]));
  await openScreen(Home, { user: {} });
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(server.sent('AcknowledgeTakeover')).toMatchObject([{ variables: { uuid: 'news' } }]);
});
