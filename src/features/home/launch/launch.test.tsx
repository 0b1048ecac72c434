import { act, screen, waitFor } from '@testing-library/react-native';
import { openScreen, server, signIn } from '@/domain/testing/openScreen';
import { GetAppStateDocument, useGetAppStateQuery } from '@/graphql/generated/app';
import { ACKNOWLEDGE_TAKEOVER } from '@/graphql/generated/takeover';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { useAppLaunchTasks } from './useAppLaunchTasks';

function Home() {
  const variables = { hasAuthTokens: true, appVersion: '1', shouldBlockRender: true };
  useGetAppStateQuery({ variables });
  useAppLaunchTasks();
  return null;
}

test('a message of the server opens once, after the terms, over Home alone, also if not acknowledged', async () => {
  const navigate = jest.spyOn(LDNavigation, 'navigateToActionPath').mockResolvedValue();
  const takeover = { uuid: 'news', takeoverActionPath: 'about' };
  server.answer(GetAppStateDocument, { systemMessages: { takeover } });
  server.answer(ACKNOWLEDGE_TAKEOVER, { acknowledgeTakeover: false });
  await openScreen(Home, { user: { account: { isTermsAccepted: false } } });
  expect(navigate).not.toHaveBeenCalled();
  screen.unmount();
  act(() => void store.dispatch(logout()));
  await openScreen(Home, { leadsTo: ['Form'] });
  act(() => navigationRef.navigate('Form'));
  await act(async () => signIn());
  expect(navigate).not.toHaveBeenCalled();
  act(() => navigationRef.goBack());
  await waitFor(() => expect(navigate.mock.calls).toEqual([['about']]));
  await openScreen(Home, { user: {} });
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(server.sent('AcknowledgeTakeover')).toMatchObject([{ variables: { uuid: 'news' } }]);
});
