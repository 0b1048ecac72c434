import { act, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { pressBack } from '@/platform/screen/back.web';
import { LDLoadingContextProvider } from './LDLoadingContextProvider';
import { LDLoadingState, useLoadingState } from './useLoadingState';

let loading: ReturnType<typeof useLoadingState>;

function Screen() {
  loading = useLoadingState();
  return null;
}

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <IntlProvider locale="en">
      <LDLoadingContextProvider>
        <Screen />
      </LDLoadingContextProvider>
    </IntlProvider>,
  );
});
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

it('shows what is being done, then that it has worked, and goes on', () => {
  const next = jest.fn();
  act(() => loading.startLoading('Paying', 'This takes a moment.'));
  expect(screen.getByText('Paying')).toBeOnTheScreen();
  expect(screen.getByText('This takes a moment.')).toBeOnTheScreen();

  act(() => loading.setSuccessful(undefined, next));
  expect(screen.getByText('Success')).toBeOnTheScreen();
  expect(screen.queryByText('This takes a moment.')).toBeNull();
  wait(1999);
  expect(next).not.toHaveBeenCalled();
  wait(1);
  expect(next).toHaveBeenCalledTimes(1);
  expect(loading.loadingState).toBe(LDLoadingState.NotLoading);
  expect(screen.queryByText('Success')).toBeNull();
});

it('keeps the spinner of a request that began while the last one’s success was shown', () => {
  const next = jest.fn();
  act(() => loading.setSuccessful('Paid', next));
  wait(1000);
  act(() => loading.startLoading('Posting'));
  wait(60_000);
  expect(next).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Posting')).toBeOnTheScreen();
  act(() => loading.stopLoading());
  expect(screen.queryByText('Posting')).toBeNull();
});

it('holds the back key only while it is shown', () => {
  expect(pressBack()).toBe(false);
  act(() => loading.startLoading());
  expect(pressBack()).toBe(true);
  act(() => loading.stopLoading());
  expect(pressBack()).toBe(false);
});
