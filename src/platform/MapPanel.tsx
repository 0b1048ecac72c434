import { useImperativeHandle } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { MapViewProps } from './MapView';

/** Stands where a map would, with what it marks in the middle. */
export function MapPanel({ circle, marker, onPress, accessibilityLabel, style, testID, ref }: MapViewProps) {
  useImperativeHandle(ref, () => ({ mapReady: () => true, animateToRegion: () => undefined }));
  return (
    <Pressable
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
    </Pressable>
  );
}

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center', backgroundColor: '#DFE9E6' },
  circle: { position: 'absolute', width: 120, height: 120, borderRadius: 60, borderWidth: 1 },
});
