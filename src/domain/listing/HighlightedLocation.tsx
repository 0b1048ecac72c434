import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

export interface HighlightedLocationProps {
  location: string;
  testId?: string;
}

const fade = (opacity: Animated.Value, toValue: 0 | 1) =>
  Animated.timing(opacity, { toValue, duration: 200, useNativeDriver: true });

/** A place whose background blinks twice, for somebody who is asked whether it is right. */
export function HighlightedLocation({ location, testId }: HighlightedLocationProps) {
  const styles = useStyles();
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const blink = Animated.sequence([
      Animated.delay(300),
      fade(opacity, 0),
      fade(opacity, 1),
      fade(opacity, 0),
      fade(opacity, 1),
    ]);
    blink.start();
    return () => blink.stop();
  }, [opacity]);

  return (
    <Box cx={styles.root} testId={testId}>
      <Animated.View style={[styles.highlight, { opacity }]} />
      <Text variant="secondaryBody2" color="secondary">
        {location}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { alignSelf: 'flex-start', marginLeft: spacing(1) },
  highlight: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -spacing(1),
    right: -spacing(1),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
}));
