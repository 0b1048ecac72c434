import { act, render, screen } from '@testing-library/react-native';
import { formatDistanceToNowStrict } from 'date-fns';
import { Text, View } from 'react-native';
import { HOUR_MS, MINUTE_MS } from '@/config/format/durations';
import { useClock } from './useClock';

const drawn = jest.fn();

function Age({ date }: { date: number }) {
  const age = useClock(() => formatDistanceToNowStrict(date));
  drawn(age);
  return <Text>{age}</Text>;
}

const ages = (...dates: number[]) => (
  <View>
    {dates.map((date) => (
      <Age key={date} date={date} />
    ))}
  </View>
);

it('keeps ages true with one timer, draws again only those that changed, and ends with the last', () => {
  jest.useFakeTimers();
  const now = Date.now();
  const { rerender, unmount } = render(ages(now, now - 3 * HOUR_MS));
  expect(jest.getTimerCount()).toBe(1);
  drawn.mockClear();

  act(() => jest.advanceTimersByTime(5 * MINUTE_MS));
  expect(screen.getByText('5 minutes')).toBeOnTheScreen();
  expect(drawn).not.toHaveBeenCalledWith('3 hours');

  rerender(ages(now));
  act(() => jest.advanceTimersByTime(MINUTE_MS));
  expect(screen.getByText('6 minutes')).toBeOnTheScreen();
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});
