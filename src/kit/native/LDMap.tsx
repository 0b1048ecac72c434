import type { Ref } from 'react';
import { useTheme } from '@/kit/core/theme/useTheme';
import { type MapHandle, MapView } from '@/platform/MapView';

/** The span of a map that fills the screen. */
export const LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP = { latitudeDelta: 0.05, longitudeDelta: 0.05 };

/** How far a listing may be from where it is shown, in metres. */
const APPROXIMATE_RADIUS = 800;

interface Place {
  latitude: number | string;
  longitude: number | string;
}

export interface LDMapProps {
  center: Place;
  /** An approximate place. */
  itemCircleCenter?: Place;
  /** Can be moved and zoomed. */
  interactive?: boolean;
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

/** Fills the room there is. */
export function LDMap({ center, itemCircleCenter, baseTestID, ...props }: LDMapProps) {
  const { palette } = useTheme();
  return (
    <MapView
      {...props}
      initialRegion={{ ...toCoordinate(center), ...LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP }}
      circle={
        itemCircleCenter && {
          center: toCoordinate(itemCircleCenter),
          radius: APPROXIMATE_RADIUS,
          color: palette.common.rorazodOrura,
        }
      }
      style={{ flex: 1 }}
      testID={baseTestID}
    />
  );
}
