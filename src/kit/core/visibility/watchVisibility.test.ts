import { watchVisibility } from './watchVisibility';

const settings = {
  pixel: { min: { threshold: 0 }, durationMS: 0 },
  viewable: { min: { threshold: 0.5 }, durationMS: 1000 },
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('reports a state once its share has been on screen without a break', () => {
  const onTriggered = jest.fn();
  const watch = watchVisibility(settings, 'listing-1', new Set(), onTriggered);

  watch.update(0);
  jest.advanceTimersByTime(5000);
  expect(onTriggered).not.toHaveBeenCalled();

  watch.update(0.6);
  jest.advanceTimersByTime(900);
  watch.update(0.3);
  watch.update(0.8);
  jest.advanceTimersByTime(900);
  expect(onTriggered.mock.calls).toEqual([[['pixel']]]);

  jest.advanceTimersByTime(100);
  expect(onTriggered).toHaveBeenLastCalledWith(['viewable']);
});

it('reports a key once, also when its row is drawn again, and nothing after it has gone', () => {
  const seen = new Set<string>();
  const onTriggered = jest.fn();
  const show = (key: string, milliseconds: number) => {
    const watch = watchVisibility({ viewable: settings.viewable }, key, seen, onTriggered);
    watch.update(1);
    jest.advanceTimersByTime(milliseconds);
    watch.stop();
    jest.advanceTimersByTime(5000);
  };
  show('listing-1', 1000);
  show('listing-2', 500);
  show('listing-1', 1000);
  expect(onTriggered).toHaveBeenCalledTimes(1);
  show('listing-2', 1000);
  expect(onTriggered).toHaveBeenCalledTimes(2);
});
