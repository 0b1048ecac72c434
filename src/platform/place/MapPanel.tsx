import { useImperativeHandle } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { MapViewProps } from './MapView';

/** Stands where a map would, with what it marks in the middle. */
export function MapPanel({
  circle,
  marker,
  pins = [],
  onPress,
  accessibilityLabel,
  style,
  testID,
  ref,
}: MapViewProps) {
  useImperativeHandle(ref, () => ({ mapReady: () => true, animateToRegion: () => undefined }));
  return (
    <Pressable
      // A map with pins isn't a single element for screen readers, which couldn't reach its buttons.
      accessible={pins.length === 0}
      role={onPress ? 'button' : 'img'}
      aria-label={accessibilityLabel}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.panel, style]}
      testID={testID}
    >
      {circle && (
        <View style={[styles.circle, { borderColor: circle.color, backgroundColor: `${circle.color}33` }]} />
      )}
      {marker?.icon}
      {pins.map(({ id, icon, label, selected, onPress: press }) => (
        <Pressable
          key={id}
          role="button"
          aria-label={label}
          accessibilityState={{ selected }}
          onPress={press}
          style={styles.pin}
        >
          {icon}
        </Pressable>
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexWrap: 'wrap',
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#DFE9E6',
  },
  pin: { padding: 8 },
  circle: { position: 'absolute', width: 120, height: 120, borderRadius: 60, borderWidth: 1 },
});
