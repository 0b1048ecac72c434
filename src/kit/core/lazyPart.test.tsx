import { act, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text, View } from 'react-native';
import { lazyPart } from './lazyPart';

const Ad = () => <Text>Ad</Text>;
const lost = () => Promise.reject(new Error('Offline'));

function open(load: () => Promise<typeof Ad>) {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const Part = lazyPart(load);
  const draw = (key: number) => (
    <View>
      <Text>Items</Text>
      <Suspense>
        <Part key={key} />
      </Suspense>
    </View>
  );
  const { rerender } = render(draw(0));
  const wait = () => act(() => jest.advanceTimersByTimeAsync(10_000));
  return { wait, drawAnew: (key: number) => rerender(draw(key)) };
}

test('asks again for code that got lost', async () => {
  const { wait } = open(jest.fn<Promise<typeof Ad>, []>(async () => Ad).mockImplementationOnce(lost));
  await wait();
  expect(screen.getByText('Ad')).toBeOnTheScreen();
});

test('leaves out what stays lost, and only that, until it is drawn anew', async () => {
  const load = jest.fn<Promise<typeof Ad>, []>(lost);
  const { wait, drawAnew } = open(load);
  await wait();
  expect(screen.getByText('Items')).toBeOnTheScreen();
  expect(screen.queryByText('Ad')).toBeNull();

  load.mockImplementation(async () => Ad);
  drawAnew(1);
  await wait();
  expect(screen.getByText('Ad')).toBeOnTheScreen();
});
