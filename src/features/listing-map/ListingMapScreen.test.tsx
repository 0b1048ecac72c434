import { screen, userEvent, waitFor } from '@testing-library/react-native';
import type { RefObject } from 'react';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { openScreen } from '@/domain/testing/openScreen';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { CheckResult } from '@/platform/permissions/permissions';
import type { MapHandle } from '@/platform/place/MapView';
import * as position from '@/platform/place/position';
import { ListingMapScreen } from './ListingMapScreen';

const mockMove = jest.fn();
jest.mock('@/platform/place/MapView', () => ({
  MapView: ({ ref }: { ref: RefObject<MapHandle> }) => {
    ref.current = { mapReady: () => true, animateToRegion: mockMove };
    return null;
  },
}));

const ask = jest.spyOn(PermissionHelper, 'checkAndRequestPermission');
const locate = jest.spyOn(position, 'getCurrentPosition');

test('leads to its reader once they allow it, and back to the item', async () => {
  await openScreen(ListingMapScreen, {
    route: LDNavigableRoute.ListingDetailMap,
    params: { itemLocation: { latitude: '39.8', longitude: '-89.6' } },
  });
  const user = userEvent.setup();
  const toMe = () => user.press(screen.getByRole('button', { name: 'My location' }));

  ask.mockResolvedValue(CheckResult.DENIED);
  await toMe();
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
  expect(mockMove).not.toHaveBeenCalled();

  ask.mockResolvedValue(CheckResult.GRANTED);
  // Nobody answers what the place is called.
  locate.mockResolvedValue({ coords: { latitude: 40, longitude: -90, accuracy: 5 }, timestamp: 1 });
  await toMe();
  await waitFor(() => expect(mockMove).toHaveBeenCalledTimes(1));
  await toMe();
  await waitFor(() => expect(mockMove).toHaveBeenCalledTimes(2));
  expect(ask).toHaveBeenCalledTimes(2);

  await user.press(screen.getByRole('button', { name: 'Item' }));
  await waitFor(() => expect(mockMove).toHaveBeenCalledTimes(3));
  const me = { latitude: 40, longitude: -90 };
  expect(mockMove.mock.calls.map(([region]) => region)).toMatchObject([
    me,
    me,
    { latitude: 39.8, longitude: -89.6 },
  ]);
});
