import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ButtonBase } from '@/kit/core/ButtonBase';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { ParticleEmitterHandle } from '../particles/ParticleEmitter';
import { BarkEmitter } from './BarkEmitter';
import { createAnimatedSVG } from './createAnimatedSVG';
import { PupBody, PupHead, PupLeftEar, PupRightEar, PupTail } from './pupLayers';
import { PUP_HEAD_PIVOT, PUP_LEFT_EAR_PIVOT, PUP_RIGHT_EAR_PIVOT, PUP_SIZE, PUP_TAIL_PIVOT } from './pupSize';
import { transformOriginWorklet } from './transformOriginWorklet';

const ORIGIN = { x: 0, y: 0 };
const TAIL_WAG_SWING = -50;
const EAR_TILT_DELAY = 60;
const BARKS = 3;
const TAIL_WAG = { duration: 300 };
const HEAD_TILT = { duration: 400 };
const HEAD_RETURN = { duration: 600 };
const HEAD_REST = 900;

const Tail = createAnimatedSVG(PupTail);
const Head = createAnimatedSVG(PupHead);
const LeftEar = createAnimatedSVG(PupLeftEar);
const RightEar = createAnimatedSVG(PupRightEar);

interface BarkloProps {
  /** Barks each time that the screen comes into sight. */
  triggerOnFocus?: boolean;
  cx?: Cx;
  testId?: string;
}

/** The marketplace's puppy. It barks when it is pressed. */
export function Barklo({ triggerOnFocus = false, cx, testId }: BarkloProps) {
  const styles = useStyles();
  const emitter = useRef<ParticleEmitterHandle>(null);
  const isBarking = useRef(false);
  const tailRotation = useSharedValue(0);
  const headRotation = useSharedValue(0);
  const earRotation = useSharedValue(0);

  const handleAnimationEnd = () => {
    isBarking.current = false;
  };

  function bark() {
    if (isBarking.current) return;
    isBarking.current = true;
    emitter.current?.pulseParticles(BARKS);
    tailRotation.set(withRepeat(withTiming(1, TAIL_WAG), 2 * BARKS, true));
    earRotation.set(
      withSequence(withDelay(EAR_TILT_DELAY, withSpring(1)), withDelay(EAR_TILT_DELAY, withSpring(0))),
    );
    headRotation.set(
      withSequence(
        withTiming(1, HEAD_TILT),
        withDelay(
          HEAD_REST,
          withTiming(0, HEAD_RETURN, () => {
            'worklet';
            scheduleOnRN(handleAnimationEnd);
          }),
        ),
      ),
    );
  }

  const navigation = useContext(NavigationContext);
  const greet = useEffectEvent(bark);
  useEffect(() => {
    if (!triggerOnFocus || !navigation) return;
    if (navigation.isFocused()) greet();
    return navigation.addListener('focus', () => greet());
  }, [triggerOnFocus, navigation]);

  const tail = useAnimatedStyle(() => ({
    transform: transformOriginWorklet(PUP_TAIL_PIVOT, ORIGIN, [
      { rotateZ: `${TAIL_WAG_SWING * tailRotation.get()}deg` },
    ]),
  }));
  const head = useAnimatedStyle(() => ({
    transform: transformOriginWorklet(PUP_HEAD_PIVOT, ORIGIN, [
      { translateX: headRotation.get() * 0.5 },
      { rotateZ: `${8 * headRotation.get()}deg` },
    ]),
  }));

  return (
    <ButtonBase aria-label="Barklo" feedback={false} onClick={bark} cx={[styles.root, cx]} testId={testId}>
      <PupBody cx={PUP_SIZE} />
      <Tail style={tail} />
      <Head style={head} />
      <LeftEar style={useEarStyle(earRotation, PUP_LEFT_EAR_PIVOT)} />
      <RightEar style={useEarStyle(earRotation, PUP_RIGHT_EAR_PIVOT)} />
      <BarkEmitter ref={emitter} />
    </ButtonBase>
  );
}

const useEarStyle = (earRotation: SharedValue<number>, pivot: typeof ORIGIN) =>
  useAnimatedStyle(() => ({
    transform: transformOriginWorklet(pivot, ORIGIN, [{ rotateZ: `${-3 * earRotation.get()}deg` }]),
  }));

const useStyles = makeStyles(({ spacing }) => ({
  root: { ...PUP_SIZE, alignSelf: 'center', marginHorizontal: spacing(2) },
}));
