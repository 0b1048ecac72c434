import { waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  GetAdsPreferencesDocument,
  SetUserFlagDoNotSellMyDataDocument,
  SetUserFlagDoNotUsePpidDocument,
} from '@/graphql/generated/privacy';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import {
  selectDoNotSellMyData,
  selectUnsentOptOuts,
  setDoNotSellMyData,
  setUnsentOptOuts,
} from '@/state/slices/ads';
import { store } from '@/state/store';
import { AdvertisingServices } from './AdvertisingServices';

const answerPreferences = (active: boolean) =>
  server.answer(GetAdsPreferencesDocument, {
    userFlagDoNotSellMyData: { active },
    userFlagDoNotUsePPID: { active },
  });

const configurations = () =>
  recordedCalls('adManager')
    .filter(({ operation }) => operation === 'configure')
    .map(({ details }) => Object(details).doNotSell);

beforeEach(() => {
  clearRecordedCalls();
  store.dispatch(setDoNotSellMyData(false));
});

test('ad networks never hear that data may be sold of somebody who has forbidden it elsewhere', async () => {
  answerPreferences(true);
  await openScreen(AdvertisingServices, { user: {} });
  await waitFor(() => expect(configurations()).not.toEqual([]));
  expect(new Set(configurations())).toEqual(new Set([true]));
});

test('what was forbidden without a connection is sent, and not undone by the server’s old answer', async () => {
  server.answer(SetUserFlagDoNotSellMyDataDocument, { setUserFlagDoNotSellMyData: { active: true } });
  server.answer(SetUserFlagDoNotUsePpidDocument, { setUserFlagDoNotUsePPID: { active: true } });
  answerPreferences(false);
  store.dispatch(setUnsentOptOuts({ userId: '7', doNotSellMyData: true, doNotUsePPID: true }));
  await openScreen(AdvertisingServices, { user: { id: 7 } });
  await waitFor(() => expect(selectUnsentOptOuts(store.getState())).toBeUndefined());
  expect(server.sent('SetUserFlagDoNotSellMyData')).toMatchObject([
    { variables: { input: { active: true } } },
  ]);
  await waitFor(() => expect(configurations()).not.toEqual([]));
  expect(selectDoNotSellMyData(store.getState())).toBe(true);
});
