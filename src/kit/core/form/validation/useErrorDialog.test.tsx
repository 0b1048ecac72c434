import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { pressBack } from '@/platform/screen/back.web';
import { useErrorDialog } from './useErrorDialog';

jest.useFakeTimers();

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const calls: string[] = [];
const call = (name: string) => () => void calls.push(name);
const actions = ['One', 'Two', 'Three'].map((title) => ({ title, onClick: call(title) }));

let dialog: ReturnType<typeof useErrorDialog>;
function Owner() {
  dialog = useErrorDialog();
  return dialog.errorUI;
}

beforeEach(() => {
  calls.length = 0;
  render(
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={metrics}>
        <Owner />
      </SafeAreaProvider>
    </IntlProvider>,
  );
});

const show = (props: Parameters<typeof dialog.setErrorProps>[0]) =>
  act(() => dialog.setErrorProps({ onClose: call('closed'), ...props }));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const untilGone = () => act(() => jest.runAllTimers());

it.each([
  [{ message: '' }, ['OK']],
  [{ actions: [], defaultActionTitle: 'Got it' }, ['Got it']],
  [{ actions }, ['Dismiss', 'One']],
  [{ actions, dismissible: false }, ['One', 'Two']],
])('%#: offers %s', (props, names) => {
  show(props);
  screen.getByText('Something went wrong');
  screen.getByText('Please try again later.');
  expect(screen.getAllByRole('button')).toHaveLength(names.length);
  for (const name of names) screen.getByRole('button', { name });
});

it('acts, tells its owner, and closes', () => {
  show({ actions });
  press('One');
  untilGone();
  expect(calls).toEqual(['One', 'closed']);
  expect(screen.queryByRole('button')).toBeNull();
});

it('is closed by its owner alone, if it can’t be dismissed', () => {
  show({ title: 'Verify', actions, dismissible: false });
  press('Two');
  act(() => void pressBack());
  untilGone();
  expect(calls).toEqual(['Two']);
  act(() => dialog.closeErrorDialog());
  expect(screen.getByText('Verify')).toBeOnTheScreen();
  untilGone();
  expect(screen.queryByText('Verify')).toBeNull();
});
