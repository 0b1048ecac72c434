import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import type { InboxEntry } from './InboxItem';
import { InboxTabs, type InboxTabsProps } from './InboxTabs';

const entry = (id: string, more: Partial<InboxEntry> = {}): InboxEntry => ({
  id,
  variant: 'message',
  title: `Title ${id}`,
  body: `Body ${id}`,
  date: new Date(2026, 2, 1),
  seen: true,
  ...more,
});
const fresh = entry('new', { seen: false });
const old = entry('old');

const onActive = jest.fn();
const open = (props: Partial<InboxTabsProps>) =>
  render(
    <IntlProvider locale="en">
      <InboxTabs messages={[]} notifications={[]} onActive={onActive} {...props} testId="test" />
    </IntlProvider>,
  );
const hasDot = (name: string) =>
  within(screen.getByRole('tab', { name })).queryByTestId('newIndicator') !== null;

beforeEach(() => jest.clearAllMocks());

it.each([
  ['the only new thing', { messages: [old], notifications: [fresh] }, 'notifications', [false, false]],
  ['messages before notifications', { messages: [fresh], notifications: [fresh] }, 'messages', [false, true]],
  [
    'what its owner wants',
    { messages: [fresh], notifications: [old], active: 'notifications' as const },
    'notifications',
    [true, false],
  ],
  ['messages if nothing is new', { messages: [old], notifications: [old] }, 'messages', [false, false]],
])('starts with %s', (_what, props, first, dots) => {
  open(props);
  expect(onActive.mock.calls).toEqual([[first]]);
  expect([hasDot('Messages'), hasDot('Notifications')]).toEqual(dots);
});

it('deletes what was chosen, and chooses anew', () => {
  const onDelete = jest.fn();
  const messages = ['1', '2', '3'].map((id) => entry(id));
  open({ messages, onDelete, showCheckbox: true });
  const remove = screen.getByRole('button', { name: 'Delete' });
  expect(remove).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox', { name: 'Title 3' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Title 1' }));
  fireEvent.press(remove);
  expect(onDelete).toHaveBeenLastCalledWith([messages[0], messages[2]]);
  expect(remove).toBeDisabled();

  fireEvent.press(screen.getByRole('checkbox', { name: 'Title 2' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Select all messages' }));
  fireEvent.press(remove);
  expect(onDelete).toHaveBeenLastCalledWith(messages);

  fireEvent.press(screen.getByRole('tab', { name: 'Notifications' }));
  screen.getByText('You have no notifications');
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});

it('says no more of a person whose account is gone', () => {
  open({ messages: [entry('1', { user: { name: 'Ann', type: 'deactivated' } })] });
  screen.getByText('User account deactivated');
  expect(screen.queryByText('Body 1')).toBeNull();
});
