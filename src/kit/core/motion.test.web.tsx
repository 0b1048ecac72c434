import { act } from 'react';
import { createRoot } from 'react-dom/client';
import * as reanimated from 'react-native-reanimated';
import { Animated, makeMutable, useAnimatedReaction, useAnimatedStyle, withTiming } from './motion';

const draw = async (element: React.ReactElement) => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () => root.render(element));
  return (testId: string) => document.querySelector<HTMLElement>(`[data-testid="${testId}"]`)?.style;
};
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const shift = makeMutable(0);
const onRound = jest.fn();
const onDraw = jest.fn();

function Panel({ height }: { height: number }) {
  onDraw();
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() * height }] }));
  const fade = reanimated.useAnimatedStyle(() => ({ opacity: shift.get() }));
  useAnimatedReaction(
    () => Math.round(shift.get()),
    (now, before) => {
      if (now !== before) onRound(now, before);
    },
  );
  return (
    <>
      <Animated.View testID="slides" style={[{ height }, slide]} />
      <reanimated.default.View testID="fades" style={fade} />
    </>
  );
}

test('a value moves what reads it, here and through Reanimated, without drawing it anew', async () => {
  const styleOf = await draw(<Panel height={50} />);
  expect(styleOf('slides')?.transform).toBe('translateY(0px)');

  const onEnd = jest.fn();
  shift.set(withTiming(1, { duration: 100 }, onEnd));
  await wait(50);
  expect(shift.get()).toBeGreaterThan(0);
  expect(shift.get()).toBeLessThan(1);
  await wait(150);
  expect(styleOf('slides')?.transform).toBe('translateY(50px)');
  expect(styleOf('fades')?.opacity).toBe('1');
  expect(onEnd.mock.calls).toEqual([[true]]);
  expect(onRound.mock.calls).toEqual([
    [0, null],
    [1, 0],
  ]);
  expect(onDraw).toHaveBeenCalledTimes(1);
});

test('the next move begins where an earlier one is interrupted', async () => {
  const place = makeMutable(0);
  const onEnd = jest.fn();
  place.set(withTiming(100, { duration: 1000 }, onEnd));
  await wait(300);
  const reached = place.get();
  place.set(withTiming(0, { duration: 100 }));
  expect(place.get()).toBeCloseTo(reached, 0);
  await wait(200);
  expect(place.get()).toBe(0);
  expect(onEnd.mock.calls).toEqual([[false]]);
});
