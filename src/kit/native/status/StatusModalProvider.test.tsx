import { PortalProvider } from '@gorhom/portal';
import { act, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { StatusModalProvider } from './StatusModalProvider';
import { useSetStatusModal } from './useSetStatusModal';

let open: ReturnType<typeof useSetStatusModal>;

function Screen() {
  open = useSetStatusModal();
  return null;
}

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <IntlProvider locale="en">
      <PortalProvider>
        <StatusModalProvider>
          <Screen />
        </StatusModalProvider>
      </PortalProvider>
    </IntlProvider>,
  );
});
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

it('tells how an action ended, and closes by itself', async () => {
  const modal = await act(async () => open('Deleting', 500));
  expect(screen.getByText('Deleting')).toBeOnTheScreen();
  act(() => modal.setStatusModalSuccess());
  expect(screen.queryByText('Deleting')).toBeNull();
  expect(screen.getByText('Success')).toBeOnTheScreen();
  wait(499);
  expect(screen.getByText('Success')).toBeOnTheScreen();
  wait(1);
  expect(screen.queryByText('Success')).toBeNull();
});

it('leaves the card of a newer action alone', async () => {
  const older = await act(async () => open('Saving'));
  act(() => older.setStatusModalError('Not saved'));
  await act(async () => open('Pinning'));
  wait(60_000);
  act(() => older.resetStatusModal());
  expect(screen.getByText('Pinning')).toBeOnTheScreen();
});
