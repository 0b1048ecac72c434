import type { ViewStyle } from 'react-native';

type Transforms = Extract<NonNullable<ViewStyle['transform']>, readonly unknown[]>;

interface Point {
  x: number;
  y: number;
}

/** Makes transforms turn and scale a view about `pivot` in place of `origin`, its own centre. */
export function transformOriginWorklet(pivot: Point, origin: Point, transforms: Transforms): Transforms {
  'worklet';
  const x = pivot.x - origin.x;
  const y = pivot.y - origin.y;
  return [{ translateX: x }, { translateY: y }, ...transforms, { translateX: -x }, { translateY: -y }];
}
