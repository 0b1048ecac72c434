import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { type Coordinate, type MapHandle, type MapRegion, MapView } from '@/platform/place/MapView';
import { mapMessages as messages } from './map.messages';
import type { MapFeedMarker } from './transformRentalToMarker';

interface MapFeedViewProps {
  markers: readonly MapFeedMarker[];
  selectedMarkerId?: string;
  /** Center of the map while there are no markers on it. */
  center: Coordinate;
  /** A press between the markers. */
  onMapPress: () => void;
  testId?: string;
}

/** About how many degrees a town spans. */
const TOWN = 0.15;
const SMALLEST = 0.02;
/** Factor by which the map is larger than the area of its markers: none stands on the edge. */
const MARGIN = 1.3;

function getRegion(markers: readonly MapFeedMarker[], center: Coordinate): MapRegion {
  if (markers.length === 0) return { ...center, latitudeDelta: TOWN, longitudeDelta: TOWN };
  const range = (key: keyof Coordinate) => {
    const values = markers.map(({ coordinates }) => coordinates[key]);
    const [from, to] = [Math.min(...values), Math.max(...values)];
    return { middle: (from + to) / 2, delta: Math.max(SMALLEST, (to - from) * MARGIN) };
  };
  const latitude = range('latitude');
  const longitude = range('longitude');
  return {
    latitude: latitude.middle,
    longitude: longitude.middle,
    latitudeDelta: latitude.delta,
    longitudeDelta: longitude.delta,
  };
}

/** A feed on the map. It moves when something else was found, not when somebody has moved it. */
export function MapFeedView({ markers, selectedMarkerId, center, onMapPress, testId }: MapFeedViewProps) {
  const { formatMessage } = useIntl();
  const map = useRef<MapHandle>(null);
  const region = getRegion(markers, center);

  const isFirst = useRef(true);
  const showAll = useEffectEvent(() => {
    if (!isFirst.current) map.current?.animateToRegion(region, 300);
    isFirst.current = false;
  });
  const content = markers.map(({ id }) => id).join();
  useEffect(() => showAll(), [content]);

  return (
    <MapView
      ref={map}
      initialRegion={region}
      interactive
      pins={markers.map(({ id, coordinates, icon, selectedIcon, label, onPress }) => {
        const selected = id === selectedMarkerId;
        return {
          id,
          coordinate: coordinates,
          icon: selected ? selectedIcon : icon,
          label,
          selected,
          onPress: () => onPress({ selected: !selected }),
        };
      })}
      onPress={onMapPress}
      accessibilityLabel={formatMessage(messages.map)}
      style={{ flex: 1 }}
      testID={testId}
    />
  );
}
