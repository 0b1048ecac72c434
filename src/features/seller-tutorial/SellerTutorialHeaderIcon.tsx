import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { PriceTag } from '@/kit/core/icons/PriceTag';
import { SellingOutlined } from '@/kit/core/icons/SellingOutlined';
import { ParticleEmitter, type ParticleEmitterHandle } from '@/kit/native/particles/ParticleEmitter';
import { createPriceTag } from './createPriceTag';

const PRICE_TAGS = 12;
const MAX_ICON_SCALE = 1.2;
const MIN_ICON_SCALE = 0.7;
const MAX_WIGGLE_DEGREES = 12;
const WIGGLE_SCALE_ADJUSTMENT = 1 / (1 - MIN_ICON_SCALE);

const GROW_CONFIG = { stiffness: 500, restSpeedThreshold: 0.5 };
const ICON_WIGGLE_CONFIG = { duration: 300, easing: Easing.linear };
const ICON_SCALE_DOWN_CONFIG = { duration: 1000, easing: Easing.inOut(Easing.ease) };
const ANIMATION_RESET_SPRING_CONFIG = {
  damping: 10,
  stiffness: 500,
  restDisplacementThreshold: 0.01,
  restSpeedThreshold: 0.01,
};

/** Swells, trembles and bursts into price tags: once when it appears, and at each press. */
export function SellerTutorialHeaderIcon() {
  const emitter = useRef<ParticleEmitterHandle>(null);
  const iconScale = useSharedValue(1);
  const iconWiggle = useSharedValue(0);
  const wantsLessMotion = useReducedMotion();

  const pulsePriceTagParticles = () => emitter.current?.pulseParticles(PRICE_TAGS);

  function charge() {
    iconScale.set(
      withSequence(
        withSpring(MAX_ICON_SCALE, GROW_CONFIG, (finished) => {
          'worklet';
          if (finished) iconWiggle.set(withRepeat(withTiming(1, ICON_WIGGLE_CONFIG), -1));
        }),
        withTiming(MIN_ICON_SCALE, ICON_SCALE_DOWN_CONFIG, (finished) => {
          'worklet';
          // A press in between begins anew.
          if (!finished) return;
          iconScale.set(withSpring(1, ANIMATION_RESET_SPRING_CONFIG));
          iconWiggle.set(withSpring(0, ANIMATION_RESET_SPRING_CONFIG));
          scheduleOnRN(pulsePriceTagParticles);
        }),
      ),
    );
  }
  const greet = useEffectEvent(() => {
    if (!wantsLessMotion) charge();
  });
  useEffect(() => greet(), []);

  const look = useAnimatedStyle(() => {
    const scale = iconScale.get();
    const tremble = WIGGLE_SCALE_ADJUSTMENT * (1 - Math.min(1, scale));
    const degrees = Math.sin(iconWiggle.get() * 2 * Math.PI) * MAX_WIGGLE_DEGREES * tremble;
    return { transform: [{ scale }, { rotate: `${degrees}deg` }] };
  });

  return (
    // A toy: there is nothing in it for screen readers and keyboards.
    <ButtonBase aria-hidden tabIndex={-1} feedback={false} cx={styles.root} onClick={charge}>
      <Animated.View style={look}>
        <SellingOutlined color="primary" cx={styles.icon} />
      </Animated.View>
      <ParticleEmitter ref={emitter} particleFactory={createPriceTag} count={2 * PRICE_TAGS} cx={styles.tags}>
        <PriceTag color="primary" fontSize="small" />
      </ParticleEmitter>
    </ButtonBase>
  );
}

const styles = StyleSheet.create({
  root: { alignSelf: 'center', width: 72, height: 72 },
  icon: { width: 72, height: 72 },
  tags: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
