import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Pin } from '@/kit/core/icons/Pin';
import { useTheme } from '@/kit/core/theme/useTheme';
import { type MapHandle, MapView } from '@/platform/place/MapView';
import { LDAnimationType } from './animation';

/** The span of a map that fills the screen. */
export const LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP = { latitudeDelta: 0.05, longitudeDelta: 0.05 };

/** How far a listing may be from where it is shown, in metres. */
const APPROXIMATE_RADIUS = 800;

interface Place {
  latitude: number | string;
  longitude: number | string;
}

export interface LDMapProps {
  /** Centre of the map, which moves along when it changes. */
  center: Place;
  /** Approximate place of the item, drawn as a circle. */
  itemCircleCenter?: Place;
  /** Exact place, marked with a pin. */
  pin?: Place;
  /** Lets people move and zoom the map. */
  interactive?: boolean;
  /** Lets people also turn the map, and shows the buttons of the phone's own maps. */
  hasControls?: boolean;
  showsUserLocation?: boolean;
  /** What the map shows, for screen readers. */
  accessibilityLabel: string;
  baseTestID?: string;
  ref?: Ref<MapHandle>;
}

const toCoordinate = ({ latitude, longitude }: Place) => ({
  latitude: Number(latitude) || 0,
  longitude: Number(longitude) || 0,
});

/** Map that fills the room there is. */
export function LDMap({ center, itemCircleCenter, pin, baseTestID, ref, ...props }: LDMapProps) {
  const { palette } = useTheme();
  const map = useRef<MapHandle>(null);
  useImperativeHandle(ref, () => ({
    mapReady: () => map.current?.mapReady() ?? false,
    animateToRegion: (...move) => map.current?.animateToRegion(...move),
  }));

  const { latitude, longitude } = toCoordinate(center);
  const region = { latitude, longitude, ...LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP };
  const shown = useRef(region);
  useEffect(() => {
    if (shown.current.latitude === latitude && shown.current.longitude === longitude) return;
    shown.current = { latitude, longitude, ...LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP };
    map.current?.animateToRegion(shown.current, LDAnimationType.Simple);
  }, [latitude, longitude]);

  return (
    <MapView
      {...props}
      ref={map}
      initialRegion={region}
      circle={
        itemCircleCenter && {
          center: toCoordinate(itemCircleCenter),
          radius: APPROXIMATE_RADIUS,
          color: palette.common.rorazodOrura,
        }
      }
      marker={pin && { coordinate: toCoordinate(pin), icon: <Pin color="primary" fontSize="large" /> }}
      style={{ flex: 1 }}
      testID={baseTestID}
    />
  );
}
