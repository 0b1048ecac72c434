import { useApolloClient } from '@apollo/client/react';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { UPDATE_APP } from '@/graphql/generated/app-update';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { linking } from '@/platform/other-apps/linking';
import { pressBack } from '@/platform/screen/back.web';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { ForcedAppUpgrade } from './ForcedAppUpgrade';
import { offerUpgrade } from './offerUpgrade';

const stores = { appStoreUrl: 'https://ios.test/app', playStoreUrl: 'https://android.test/app' };
const open = jest.spyOn(linking, 'open').mockResolvedValue();

beforeEach(() => {
  clearRecordedCalls();
  open.mockClear();
});

function Start() {
  const client = useApolloClient();
  const { show } = useBottomSheetModal();
  return <Text onPress={() => offerUpgrade(client, show)}>Start</Text>;
}

async function start(updateType: string) {
  server.answer(UPDATE_APP, { updateApp: { updateType, ...stores } });
  await openScreen(Start, { leadsTo: [LDNavigableRoute.UpdateApp, 'Chat'] });
  fireEvent.press(screen.getByText('Start'));
  await waitFor(() => expect(server.sent('UpdateApp')).toHaveLength(1));
  await act(async () => {});
}

const loggedTypes = () =>
  recordedCalls('firebaseAnalytics').flatMap(({ details }) => {
    const type = JSON.stringify(details).match(/"upgrade_modal_type":"(\w+)"/)?.[1];
    return type ? [type] : [];
  });

test('a newer version is offered with the way to the store', async () => {
  await start('Optional');
  fireEvent.press(await screen.findByRole('button', { name: 'Update app' }));
  await waitFor(() => expect(open).toHaveBeenCalledWith(stores.playStoreUrl));
  expect(loggedTypes()).toEqual(['Partial']);
});

test('without a newer version nothing is said', async () => {
  await start('');
  expect(loggedTypes()).toEqual([]);
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
});

test('a version that no longer works is closed off, whatever else opens', async () => {
  await start('Forced');
  const top = () => navigationRef.getCurrentRoute()?.name;
  await waitFor(() => expect(top()).toBe(LDNavigableRoute.UpdateApp));
  act(() => navigationRef.navigate('Chat'));
  await waitFor(() => expect(top()).toBe(LDNavigableRoute.UpdateApp));
  expect(loggedTypes()).toEqual(['Full']);
});

test('the closed app leads to the store alone', async () => {
  await openScreen(ForcedAppUpgrade, {
    route: LDNavigableRoute.UpdateApp,
    params: { iosAppStoreUrl: stores.appStoreUrl, androidPlayStoreUrl: stores.playStoreUrl },
  });
  act(() => {
    pressBack();
  });
  fireEvent.press(screen.getByRole('button', { name: 'Update app' }));
  await waitFor(() => expect(open).toHaveBeenCalledWith(stores.playStoreUrl));
  expect(screen.getByText('Time to update')).toBeOnTheScreen();
});
