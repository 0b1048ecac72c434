import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import NativeMap, { Circle, type MapMarkerProps, Marker } from 'react-native-maps';
import { Config } from '../bundle/buildConfig';
import { OS } from '../device/os';
import { MapPanel } from './MapPanel';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** A place and how many degrees around it are shown. */
export interface MapRegion extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapHandle {
  /** Whether the map has loaded. */
  mapReady: () => boolean;
  /** Moves the map to a region in so many milliseconds. */
  animateToRegion: (region: MapRegion, duration: number) => void;
}

/** A thing on the map that can be pressed. */
export interface MapPin {
  id: string;
  coordinate: Coordinate;
  icon: ReactElement;
  label: string;
  selected: boolean;
  onPress: () => void;
}

export interface MapViewProps {
  initialRegion: MapRegion;
  /** Whether the map can be moved and zoomed. */
  interactive?: boolean;
  /** Whether the map can also be turned, and has the buttons of the phone's own maps. */
  hasControls?: boolean;
  /** An approximate place; the radius is in metres. */
  circle?: { center: Coordinate; radius: number; color: string };
  /** An icon whose lower end stands on a place. */
  marker?: { coordinate: Coordinate; icon: ReactElement };
  pins?: readonly MapPin[];
  showsUserLocation?: boolean;
  onPress?: () => void;
  /** What the map shows, for screen readers. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<MapHandle>;
}

interface StandingIconProps extends Omit<MapMarkerProps, 'icon'> {
  icon: ReactElement;
}

/** Apple's maps put the middle of an icon on its place, Google's its lower end. */
function StandingIcon({ icon, ...props }: StandingIconProps) {
  const [height, setHeight] = useState(0);
  return (
    <Marker {...props} centerOffset={{ x: 0, y: -height / 2 }}>
      {/* Android leaves out what it takes for an empty wrapper. */}
      <View collapsable={false} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {icon}
      </View>
    </Marker>
  );
}

/** Milliseconds in which a pressed pin is also reported as a press on the map. */
const PIN_ECHO = 100;

function PhoneMap({
  interactive = false,
  hasControls = false,
  circle,
  marker,
  pins,
  onPress,
  ref,
  ...props
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const pinPressedAt = useRef(0);
  const isReady = useRef(false);
  const awaited = useRef<MapRegion>(undefined);
  useImperativeHandle(ref, () => ({
    mapReady: () => isReady.current,
    animateToRegion: (region, duration) => {
      if (isReady.current) map.current?.animateToRegion(region, duration);
      else awaited.current = region;
    },
  }));

  const onMapReady = () => {
    isReady.current = true;
    if (awaited.current) map.current?.animateToRegion(awaited.current, 0);
  };
  return (
    <NativeMap
      {...props}
      ref={map}
      onMapReady={onMapReady}
      scrollEnabled={interactive}
      zoomEnabled={interactive}
      rotateEnabled={hasControls}
      pitchEnabled={false}
      toolbarEnabled={hasControls}
      showsMyLocationButton={hasControls}
      showsCompass={hasControls}
      onPress={({ nativeEvent: { action } }) => {
        if (action !== 'marker-press' && Date.now() - pinPressedAt.current > PIN_ECHO) onPress?.();
      }}
    >
      {circle && (
        <Circle
          center={circle.center}
          radius={circle.radius}
          strokeColor={circle.color}
          fillColor={`${circle.color}33`}
        />
      )}
      {marker && <StandingIcon {...marker} />}
      {pins?.map(({ id, coordinate, icon, label, selected, onPress: press }) => (
        <StandingIcon
          // Map icons keep the picture taken of them first: a selected pin needs a new key.
          key={`${id}:${selected}`}
          coordinate={coordinate}
          icon={icon}
          accessibilityLabel={label}
          zIndex={selected ? 1 : 0}
          onPress={() => {
            pinPressedAt.current = Date.now();
            press();
          }}
        />
      ))}
    </NativeMap>
  );
}

/** Android ends an app that shows a map without a key for it. */
export const MapView = OS === 'ios' || Config.GOOGLE_MAPS_API_KEY_ANDROID ? PhoneMap : MapPanel;
