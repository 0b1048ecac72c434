import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { ChangeLocationDocument } from '@/graphql/generated/account';
import { LocationSource } from '@/graphql/generated/schema';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { navigationRef } from '@/navigation/navigationRef';
import { FilterRoute } from '@/navigation/routes/search';
import { setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { AddProfileLocationScreen } from './AddProfileLocationScreen';

const springfield = { lat: 39.8, lon: -89.65, zipcode: '62701', locationName: 'Springfield, IL' };

const user = { profile: { name: 'Sam Reed', dateJoined: '2019-05-04T10:00:00Z' } };

const press = (name: string) => userEvent.setup().press(screen.getByRole('button', { name }));

const sentPlaces = () => server.sent('ChangeLocation').map(({ variables }) => variables);

const shownRoute = () => navigationRef.getCurrentRoute()?.name;

beforeEach(async () => {
  store.dispatch(setSearchLocation(springfield));
  await openScreen(AddProfileLocationScreen, { route: FilterRoute.AddProfileLocation, user });
});

test('offers the place of the search, and shows the profile with it', async () => {
  server.answer(ChangeLocationDocument, { changeLocation: true });
  expect(await screen.findByText('Sam Reed')).toBeOnTheScreen();
  expect(screen.getByText('Joined May 2019')).toBeOnTheScreen();
  expect(screen.getByText('Springfield, IL')).toBeOnTheScreen();
  await press('Add this location to profile');
  expect(await screen.findByText('Profile updated')).toBeOnTheScreen();
  expect(sentPlaces()).toEqual([
    { latitude: 39.8, longitude: -89.65, zipcode: '62701', source: LocationSource.ZipCode },
  ]);
  expect(shownRoute()).toBe('Home');
});

test('closes without a word when the place is refused', async () => {
  server.answer(ChangeLocationDocument, { changeLocation: false });
  await press('Add this location to profile');
  await waitFor(() => expect(shownRoute()).toBe('Home'));
  expect(screen.queryByText('Profile updated')).not.toBeOnTheScreen();
  expect(sentPlaces()).toHaveLength(1);
});

test('another place is picked on its own page, which leads back when it is cancelled', async () => {
  server.answer(ChangeLocationDocument, { changeLocation: true });
  const pick = jest.spyOn(LDCommonNavs, 'presentLocationPicker').mockReturnValue();
  await press('Use another location');
  await waitFor(() => expect(pick).toHaveBeenCalled());
  expect(shownRoute()).toBe('Home');
  const picker = Object(pick.mock.lastCall?.[0]);

  act(() => picker.onCancel());
  await waitFor(() => expect(shownRoute()).toBe(FilterRoute.AddProfileLocation));

  act(() => picker.resultCallback({ zipcode: '60601', didUseGPS: true }));
  expect(await screen.findByText('Profile updated')).toBeOnTheScreen();
  expect(sentPlaces()).toEqual([{ zipcode: '60601', source: LocationSource.LatLong }]);
});
