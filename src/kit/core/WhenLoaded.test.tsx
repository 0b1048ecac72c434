import { render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from './Text';
import { WhenLoaded } from './WhenLoaded';

test('nothing is said to be missing before that is known', async () => {
  const onRetry = jest.fn();
  const show = (data?: string[], error?: Error) => (
    <IntlProvider locale="en">
      <WhenLoaded data={data} error={error} onRetry={onRetry} retryLabel="Retry">
        {(names) => <Text>{names.join() || 'Nobody'}</Text>}
      </WhenLoaded>
    </IntlProvider>
  );
  const { rerender } = render(show());
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  rerender(show(undefined, new Error('lost')));
  await userEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(onRetry).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Nobody')).not.toBeOnTheScreen();
  rerender(show([]));
  expect(screen.getByText('Nobody')).toBeOnTheScreen();
  // A failed refresh takes nothing away.
  rerender(show(['Ann'], new Error('lost')));
  expect(screen.getByText('Ann')).toBeOnTheScreen();
});
