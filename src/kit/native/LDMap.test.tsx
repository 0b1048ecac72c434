import { render } from '@testing-library/react-native';
import type { RefObject } from 'react';
import type { MapHandle } from '@/platform/place/MapView';
import { LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP, LDMap } from './LDMap';

const mockMove = jest.fn();
jest.mock('@/platform/place/MapView', () => ({
  MapView: ({ ref }: { ref: RefObject<MapHandle> }) => {
    ref.current = { mapReady: () => true, animateToRegion: mockMove };
    return null;
  },
}));

test('a map follows its centre, and moves for nothing else', () => {
  const at = (latitude: string) => (
    <LDMap center={{ latitude, longitude: '-122' }} accessibilityLabel="Map" />
  );
  const { rerender } = render(at('47'));
  rerender(at('47.0'));
  expect(mockMove).not.toHaveBeenCalled();
  rerender(at('48'));
  const region = { latitude: 48, longitude: -122, ...LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP };
  expect(mockMove.mock.calls).toEqual([[region, expect.any(Number)]]);
});
