import type { ReactElement, Ref } from 'react';
import { useIntl } from 'react-intl';
import type { Cx } from '@/kit/core/theme/cx';
import { useTheme } from '@/kit/core/theme/useTheme';
import { type Coordinate, type MapHandle, MapView } from '@/platform/place/MapView';
import { placeMessages } from './place.messages';

export interface PlaceMapProps {
  /** Centre of the map. */
  location: { lat: number; lng: number };
  marker?: { coordinate: Coordinate; icon: ReactElement };
  /** Circle around the centre, in metres; 0 draws none. */
  CircleProps?: { radius: number };
  /** Lets people move and zoom the map. */
  interactive?: boolean;
  onClick?: () => void;
  'aria-label'?: string;
  cx?: Cx;
  testId?: string;
  /** Moves the map. */
  ref?: Ref<MapHandle>;
}

/** Degrees that the map shows, about a neighbourhood. */
const SPAN = 0.02;

/** A map around a place; it fills the room there is. */
export function PlaceMap({
  location,
  CircleProps: { radius } = { radius: 0 },
  onClick,
  'aria-label': label,
  cx,
  testId,
  ...props
}: PlaceMapProps) {
  const { palette } = useTheme();
  const { formatMessage } = useIntl();
  const center = { latitude: location.lat, longitude: location.lng };
  return (
    <MapView
      {...props}
      initialRegion={{ ...center, latitudeDelta: SPAN, longitudeDelta: SPAN }}
      circle={radius > 0 ? { center, radius, color: palette.common.rorazodOrura } : undefined}
      onPress={onClick}
      accessibilityLabel={label ?? formatMessage(placeMessages.map)}
      style={[{ flex: 1 }, cx]}
      testID={testId}
    />
  );
}
