import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { IntlProvider } from 'react-intl';
import { Text } from '../Text';
import { FastList } from './FastList';

/** Settles the page that is under way. */
let answer: { with: (names: string[]) => void; fail: () => void };
const loadPage = jest.fn(
  () =>
    new Promise<string[]>((resolve, reject) => {
      answer = { with: resolve, fail: () => reject(new Error('lost')) };
    }),
);

/** Its entries are made anew each time that it is drawn, as those of grids are. */
function People({ first }: { first: string[] }) {
  const [names, setNames] = useState(first);
  return (
    <IntlProvider locale="en">
      <FastList
        testId="people"
        data={names.map((name) => ({ name }))}
        keyExtractor={({ name }) => name}
        renderItem={({ item }) => <Text>{item.name}</Text>}
        hasMoreItems={names.length < 3}
        onEndReached={async () => {
          const page = await loadPage();
          setNames([...names, ...page]);
        }}
        ListEmptyComponent={<Text>Nobody</Text>}
      />
    </IntlProvider>
  );
}

const spinner = () => screen.queryByRole('progressbar');
const reachEnd = () => act(async () => fireEvent(screen.getByTestId('people'), 'endReached'));

beforeEach(() => loadPage.mockClear());

test('a page that gets lost is asked for again only by people, who see where the list ended', async () => {
  render(<People first={['Ann']} />);
  await reachEnd();
  expect(spinner()).toBeOnTheScreen();
  await act(async () => answer.fail());
  await reachEnd();
  await reachEnd();
  expect(loadPage).toHaveBeenCalledTimes(1);
  expect(spinner()).not.toBeOnTheScreen();
  expect(screen.getByText("Couldn't load more")).toBeOnTheScreen();

  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Retry' })));
  expect(loadPage).toHaveBeenCalledTimes(2);
  expect(spinner()).toBeOnTheScreen();
  await act(async () => answer.fail());
  fireEvent.scroll(screen.getByTestId('people'), { nativeEvent: { contentOffset: { x: 0, y: 9 } } });
  await reachEnd();
  expect(loadPage).toHaveBeenCalledTimes(3);
  await act(async () => answer.with(['Bob', 'Cleo']));
  expect(screen.getByText('Cleo')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Retry' })).not.toBeOnTheScreen();
});

test('a list without rows goes on while more follows, and is empty only then', async () => {
  render(<People first={[]} />);
  expect(screen.queryByText('Nobody')).not.toBeOnTheScreen();
  expect(spinner()).toBeOnTheScreen();
  // Nothing that can be drawn, but more follows.
  await act(async () => answer.with([]));
  await waitFor(() => expect(loadPage).toHaveBeenCalledTimes(2));
  await act(async () => answer.with(['Ann', 'Bob', 'Cleo']));
  expect(screen.getByText('Ann')).toBeOnTheScreen();
});
