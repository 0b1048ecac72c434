import { createElement, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  Easing as EasingFunctions,
  View,
  type ViewInstance,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

export const Easing = EasingFunctions;

const hasLessMotion = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? false;
export const useReducedMotion = () => hasLessMotion;

export const scheduleOnRN = <Args extends unknown[]>(run: (...args: Args) => unknown, ...args: Args) =>
  queueMicrotask(() => run(...args));

/** Value of an animation so many milliseconds after it set out, and nothing once it has arrived. */
type Course = (from: number) => (elapsed: number) => number | undefined;

class Motion {
  constructor(
    readonly target: number,
    readonly course: Course,
    readonly callback?: (isFinished: boolean) => void,
  ) {}
}

interface Timing {
  duration?: number;
  easing?: (time: number) => number;
}

export const withTiming = (
  target: number,
  { duration = 300, easing = Easing.inOut(Easing.quad) }: Timing = {},
  callback?: Motion['callback'],
) =>
  new Motion(
    target,
    (from) => (elapsed) =>
      elapsed < duration ? from + (target - from) * easing(elapsed / duration) : undefined,
    callback,
  );

export const withSpring = (target: number, spring: { mass: number; damping: number; stiffness: number }) =>
  new Motion(target, (from) => {
    let distance = from - target;
    let speed = 0;
    let time = 0;
    return (elapsed) => {
      for (; time < elapsed; time++) {
        speed -= (spring.stiffness * distance + spring.damping * speed) / spring.mass / 1000;
        distance += speed / 1000;
      }
      return Math.abs(distance) + Math.abs(speed) > 0.01 ? target + distance : undefined;
    };
  });

export const withSequence = (first: Motion, second: Motion) =>
  new Motion(second.target, (from) => {
    let place = first.course(from);
    let start: number | undefined;
    return (elapsed) => {
      const at = place(elapsed - (start ?? 0));
      if (at !== undefined || start !== undefined) return at;
      start = elapsed;
      place = second.course(first.target);
      return first.target;
    };
  });

/** A shared value, which Reanimated's own styles and reactions can follow, too. */
export function makeMutable<Value>(initial: Value) {
  const listeners = new Map<number, () => void>();
  let value = initial;
  let motion: Motion | undefined;

  const write = (next: Value) => {
    if (next === value) return;
    value = next;
    for (const listener of listeners.values()) listener();
  };
  const run = (started: Motion) => {
    const start = performance.now();
    const place = started.course(Number(value));
    const step = () => {
      if (motion !== started) return started.callback?.(false);
      const at = hasLessMotion ? undefined : place(performance.now() - start);
      write((at ?? started.target) as Value);
      return at === undefined ? started.callback?.(true) : requestAnimationFrame(step);
    };
    step();
  };
  const set = (next: Value | Motion) => {
    motion = next instanceof Motion ? next : undefined;
    if (next instanceof Motion) run(next);
    else write(next);
  };
  return {
    get value() {
      return value;
    },
    set value(next) {
      set(next);
    },
    get: () => value,
    set,
    addListener: (id: number, listener: () => void) => listeners.set(id, listener),
    removeListener: (id: number) => listeners.delete(id),
    _isReanimatedSharedValue: true,
  };
}

type Shared = ReturnType<typeof makeMutable<unknown>>;

export const useSharedValue = <Value>(initial: Value) => useState(() => makeMutable(initial))[0];

/** Function that phones run on the thread that draws. The bundler notes in `__closure` what it uses. */
type Worklet<Result> = (() => Result) & { __closure?: object };

const isShared = (thing: unknown): thing is Shared =>
  typeof thing === 'object' && thing !== null && '_isReanimatedSharedValue' in thing;

// Listener ids count downwards, as Reanimated numbers its own upwards.
let lastListener = 0;

/** Runs at once, and whenever a value that the worklet takes has changed. */
function watch(worklet: Worklet<unknown>, run: () => void) {
  const listener = --lastListener;
  const values = Object.values(worklet.__closure ?? {}).filter(isShared);
  for (const value of values) value.addListener(listener, run);
  run();
  return () => {
    for (const value of values) value.removeListener(listener);
  };
}

export function useAnimatedReaction<Value>(
  prepare: Worklet<Value>,
  react: (now: Value, before: Value | null) => void,
) {
  const last = useRef<Value>(null);
  useEffect(
    () =>
      watch(prepare, () => {
        const before = last.current;
        last.current = prepare();
        react(last.current, before);
      }),
    [prepare, react],
  );
}

type MovingStyle = Pick<ViewStyle, 'opacity' | 'width'> & { transform?: Record<string, number>[] };

/** Animated style that changes its elements without React, which would draw them anew for each frame. */
class StyleInMotion {
  #elements = new Set<HTMLElement>();
  #now: MovingStyle;

  constructor(readonly first: MovingStyle) {
    this.#now = first;
  }
  change(style: MovingStyle) {
    this.#now = style;
    for (const element of this.#elements) this.#draw(element);
  }
  join(element: HTMLElement) {
    this.#elements.add(element);
    this.#draw(element);
    return () => this.#elements.delete(element);
  }
  #draw({ style }: HTMLElement) {
    const { opacity, width, transform } = this.#now;
    if (opacity !== undefined) style.opacity = String(opacity);
    if (width !== undefined) style.width = `${width}px`;
    if (transform)
      style.transform = transform.flatMap((move) => Object.entries(move).map(writeMove)).join(' ');
  }
}

const writeMove = ([name, amount]: [string, number]) =>
  `${name}(${amount}${name.startsWith('translate') ? 'px' : ''})`;

export function useAnimatedStyle(update: Worklet<MovingStyle>) {
  const [style] = useState(() => new StyleInMotion(update()));
  useLayoutEffect(() => watch(update, () => style.change(update())), [update, style]);
  return style;
}

type Style = ViewStyle | StyleInMotion | false | undefined;

function MovingView({ style, ...props }: Omit<ViewProps, 'style'> & { style: Style[] }) {
  const view = useRef<ViewInstance>(null);
  const moving = style.filter((one) => one instanceof StyleInMotion);
  useLayoutEffect(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;
    const ends = moving.map((one) => one.join(element));
    return () => {
      for (const end of ends) end();
    };
  });
  const drawn = style.map((one) => (one instanceof StyleInMotion ? (one.first as ViewStyle) : one));
  return createElement(View, { ...props, ref: view, style: drawn });
}

export const Animated = { View: MovingView };
