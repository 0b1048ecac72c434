import { type PointerEvent, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Coordinate, MapRegion, MapViewProps } from './MapView';

/** The browser picks the second of two colours where the page is dark. */
const LAND = 'light-dark(#DFE9E6, #26332F)';
const ROADS = 'light-dark(#FFFFFF, #42524D)';
const METRES_PER_DEGREE = 111_320;
const CLICK_DISTANCE = 5;
const LINES = 5;

/** 1, 2 or 5 times a power of ten, so that about that many lines cross the panel. */
function lineDistance(degrees: number) {
  const power = 10 ** Math.floor(Math.log10(degrees / LINES));
  return power * ([1, 2, 5].find((factor) => power * factor * LINES >= degrees) ?? 10);
}

const multiplesBetween = (from: number, to: number, step: number) =>
  Array.from(
    { length: Math.ceil((to - from) / step) },
    (_, index) => (Math.ceil(from / step) + index) * step,
  );

const between = (from: MapRegion, to: MapRegion, share: number): MapRegion => {
  const mix = (key: keyof MapRegion) => from[key] + (to[key] - from[key]) * share;
  return {
    latitude: mix('latitude'),
    longitude: mix('longitude'),
    latitudeDelta: mix('latitudeDelta'),
    longitudeDelta: mix('longitudeDelta'),
  };
};

/** No map service is asked from a browser: a panel with lines of latitude and longitude, to drag and to zoom. */
export function MapView({
  initialRegion,
  interactive = false,
  circle,
  marker,
  pins,
  onPress,
  accessibilityLabel,
  style,
  testID,
  ref,
}: MapViewProps) {
  const [region, setRegion] = useState(initialRegion);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const dragged = useRef(0);
  const frame = useRef(0);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  useImperativeHandle(ref, () => ({
    mapReady: () => true,
    animateToRegion: (target, duration) => {
      cancelAnimationFrame(frame.current);
      const start = performance.now();
      const step = (now: number) => {
        const share = duration > 0 ? Math.min(Math.max(now - start, 0) / duration, 1) : 1;
        setRegion(between(region, target, share));
        if (share < 1) frame.current = requestAnimationFrame(step);
      };
      frame.current = requestAnimationFrame(step);
    },
  }));

  const perDegree = {
    longitude: size.width / region.longitudeDelta,
    latitude: size.width / region.longitudeDelta / Math.cos((region.latitude * Math.PI) / 180),
  };
  const toPoint = ({ latitude, longitude }: Coordinate) => ({
    left: size.width / 2 + (longitude - region.longitude) * perDegree.longitude,
    top: size.height / 2 - (latitude - region.latitude) * perDegree.latitude,
  });

  const drag = ({ buttons, movementX, movementY }: PointerEvent) => {
    if (buttons === 0) return;
    dragged.current += Math.abs(movementX) + Math.abs(movementY);
    if (!interactive) return;
    setRegion((shown) => ({
      ...shown,
      longitude: shown.longitude - movementX / perDegree.longitude,
      latitude: shown.latitude + movementY / perDegree.latitude,
    }));
  };

  const zoom = (factor: number) =>
    setRegion((shown) => ({
      ...shown,
      latitudeDelta: shown.latitudeDelta * factor,
      longitudeDelta: Math.min(shown.longitudeDelta * factor, 90),
    }));

  const distance = lineDistance(region.longitudeDelta);
  const half = { longitude: region.longitudeDelta / 2, latitude: size.height / perDegree.latitude / 2 || 0 };
  const { longitude, latitude } = region;
  const lines = size.width
    ? [
        ...multiplesBetween(longitude - half.longitude, longitude + half.longitude, distance).map(
          (at) => `M${toPoint({ longitude: at, latitude }).left} 0v${size.height}`,
        ),
        ...multiplesBetween(latitude - half.latitude, latitude + half.latitude, distance).map(
          (at) => `M0 ${toPoint({ longitude, latitude: at }).top}h${size.width}`,
        ),
      ]
    : [];
  const radius = ((circle?.radius ?? 0) / METRES_PER_DEGREE) * perDegree.latitude;
  const center = circle && toPoint(circle.center);

  return (
    <View
      role={pins ? 'group' : 'img'}
      aria-label={accessibilityLabel}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      style={[styles.panel, style]}
      testID={testID}
    >
      <div
        style={{
          position: 'absolute',
          inset: 0,
          background: LAND,
          touchAction: interactive ? 'none' : undefined,
        }}
        onPointerDown={() => {
          dragged.current = 0;
        }}
        onPointerMove={drag}
        onWheel={interactive ? ({ deltaY }) => zoom(deltaY > 0 ? 1.25 : 0.8) : undefined}
        onClick={() => dragged.current < CLICK_DISTANCE && onPress?.()}
      >
        <svg aria-hidden width="100%" height="100%">
          <path d={lines.join('')} style={{ stroke: ROADS }} strokeWidth={3} />
          {circle && center && (
            <circle
              cx={center.left}
              cy={center.top}
              r={radius}
              fill={`${circle.color}33`}
              stroke={circle.color}
            />
          )}
        </svg>
      </div>
      {marker && <View style={[styles.marker, toPoint(marker.coordinate)]}>{marker.icon}</View>}
      {pins?.map(({ id, coordinate, icon, label, selected, onPress: press }) => (
        <Pressable
          key={id}
          role="button"
          aria-label={label}
          aria-pressed={selected}
          onPress={press}
          style={[styles.pin, toPoint(coordinate), selected && styles.selectedPin]}
        >
          {icon}
        </Pressable>
      ))}
    </View>
  );
}

const standing = {
  position: 'absolute',
  transform: [{ translateX: '-50%' }, { translateY: '-100%' }],
} as const;

const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
  marker: { ...standing, pointerEvents: 'none' },
  pin: standing,
  selectedPin: { zIndex: 1 },
});
