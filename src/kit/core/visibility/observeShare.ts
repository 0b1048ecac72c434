import { Dimensions, type ViewInstance } from 'react-native';

const INTERVAL = 200;

const observers = new Map<ViewInstance, (share: number) => void>();
let timer: ReturnType<typeof setInterval> | undefined;

const overlap = (start: number, length: number, limit: number) =>
  Math.max(0, Math.min(start + length, limit) - Math.max(start, 0));

function measureAll() {
  const screen = Dimensions.get('window');
  for (const [view, onChange] of observers) {
    view.measureInWindow((x, y, width, height) => {
      const area = width * height;
      const seen = overlap(x, width, screen.width) * overlap(y, height, screen.height);
      onChange(area > 0 ? seen / area : 0);
    });
  }
}

/** Tells how much of a view is on screen. One timer measures for all views. */
export function observeShare(view: ViewInstance, onChange: (share: number) => void): () => void {
  observers.set(view, onChange);
  timer ??= setInterval(measureAll, INTERVAL);
  return () => {
    observers.delete(view);
    if (observers.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}
