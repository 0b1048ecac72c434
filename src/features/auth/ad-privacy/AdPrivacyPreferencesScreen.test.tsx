import { screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  GetAdsPreferencesDocument,
  GetUserLocationWithIdDocument,
  SetUserFlagDoNotSellMyDataDocument,
  SetUserFlagDoNotUsePpidDocument,
} from '@/graphql/generated/privacy';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { selectUnsentOptOuts, setDoNotSellMyData, setDoNotUsePPID } from '@/state/slices/ads';
import { store } from '@/state/store';
import { AdPrivacyPreferencesScreen } from './AdPrivacyPreferencesScreen';

const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();

beforeEach(() => {
  store.dispatch(setDoNotSellMyData(false));
  store.dispatch(setDoNotUsePPID(false));
});

const SALE = /^Do not sell/;
const ID = /^Do not personalize/;
const toggle = (name: RegExp) => screen.findByRole('switch', { name });

test('forbids the sale of data where the law lets people, and with it the id', async () => {
  const rules = (effectiveDate: string) => ({ rightToOptOutOfSales: { effectiveDate } });
  server.answer(GetAdsPreferencesDocument, {
    userFlagDoNotSellMyData: { active: false },
    userFlagDoNotUsePPID: { active: false },
    privacyStateDetails: { privacyStates: [{ key: 'CA', values: rules('2020-01-01T00:00:00Z') }] },
  });
  server.answer(GetUserLocationWithIdDocument, { userLocationWithId: { state: 'CA' } });
  await openScreen(AdPrivacyPreferencesScreen, { user: {} });
  const user = userEvent.setup();

  server.answer(SetUserFlagDoNotSellMyDataDocument, () => refusal('FORBIDDEN'));
  server.answer(SetUserFlagDoNotUsePpidDocument, () => refusal('FORBIDDEN'));
  await user.press(await toggle(SALE));
  expect(await toggle(SALE)).not.toBeChecked();
  expect(presentError).toHaveBeenCalledTimes(1);

  server.answer(SetUserFlagDoNotSellMyDataDocument, { setUserFlagDoNotSellMyData: { active: true } });
  server.answer(SetUserFlagDoNotUsePpidDocument, { setUserFlagDoNotUsePPID: { active: true } });
  await user.press(await toggle(SALE));
  expect(await toggle(SALE)).toBeChecked();
  expect(await toggle(ID)).toBeChecked();
  expect(await toggle(ID)).toBeDisabled();
});

test('obeys a choice that the server could not hear', async () => {
  server.answer(GetAdsPreferencesDocument, {
    userFlagDoNotSellMyData: { active: false },
    userFlagDoNotUsePPID: { active: false },
  });
  server.answer(SetUserFlagDoNotUsePpidDocument, () => {
    throw new TypeError('Network request failed');
  });
  await openScreen(AdPrivacyPreferencesScreen, { user: { id: 7 } });
  presentError.mockClear();
  await userEvent.setup().press(await toggle(ID));
  expect(await toggle(ID)).toBeChecked();
  expect(presentError).not.toHaveBeenCalled();
  expect(selectUnsentOptOuts(store.getState())).toMatchObject({ doNotSellMyData: false, doNotUsePPID: true });
});

test('keeps the choice of people who are not signed in on the phone', async () => {
  await openScreen(AdPrivacyPreferencesScreen);
  await userEvent.setup().press(await toggle(ID));
  expect(await toggle(ID)).toBeChecked();
  expect(screen.queryByRole('switch', { name: SALE })).not.toBeOnTheScreen();
  expect(server.requests).toEqual([]);
});
