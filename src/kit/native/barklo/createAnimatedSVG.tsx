import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { PUP_SIZE } from './pupSize';

/** A layer that moves over the ones below it. */
export const createAnimatedSVG = (Layer: SvgIconComponent) =>
  function AnimatedLayer({ style }: Pick<ComponentProps<typeof Animated.View>, 'style'>) {
    return (
      <Animated.View style={[styles.layer, style]}>
        <Layer cx={PUP_SIZE} />
      </Animated.View>
    );
  };

const styles = StyleSheet.create({ layer: { ...PUP_SIZE, position: 'absolute', top: 0, left: 0 } });
