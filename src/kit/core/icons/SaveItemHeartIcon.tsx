import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { Heart } from './Heart';
import { HeartOutlined } from './HeartOutlined';

export interface SaveItemHeartIconProps {
  saved: boolean;
  shouldShowSaveItemAnimation?: boolean;
}

/** The heart of a save button; it beats once when it is told to. */
export function SaveItemHeartIcon({ saved, shouldShowSaveItemAnimation = false }: SaveItemHeartIconProps) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!shouldShowSaveItemAnimation) return;
    const to = (toValue: number) => Animated.timing(scale, { toValue, duration: 120, useNativeDriver: true });
    const beat = Animated.sequence([to(1.3), to(1)]);
    beat.start();
    return () => beat.stop();
  }, [shouldShowSaveItemAnimation, scale]);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      {saved ? <Heart color="error" /> : <HeartOutlined />}
    </Animated.View>
  );
}
