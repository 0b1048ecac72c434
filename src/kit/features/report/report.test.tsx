import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ProfileReportUserDialog } from './ProfileReportUserDialog';
import { ReportItemDialog } from './ReportItemDialog';

const user = userEvent.setup();
const press = async (name: string) => user.press(await screen.findByRole('button', { name }));

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const Surroundings = ({ children }: { children: ReactNode }) => (
  <IntlProvider locale="en">
    <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
  </IntlProvider>
);

const onClose = jest.fn();
const send = jest.fn();
beforeEach(() => {
  jest.clearAllMocks();
  send.mockResolvedValue(undefined);
});

describe('a report of a person', () => {
  const words = { value: 'rude.words', label: 'Words', options: [{ value: 'deeper', label: 'Deeper' }] };
  const dialog = (open = true) => (
    <ProfileReportUserDialog
      open={open}
      required
      seller={{ name: 'Ann', avatar: {} }}
      reasons={[
        { value: 'rude', label: 'Rude', options: [words] },
        { value: 'absent', label: 'Absent' },
      ]}
      onClose={onClose}
      onSubmit={send}
    />
  );

  it('goes from a reason to a more precise one, back and on, and tells what was sent', async () => {
    const { rerender } = render(dialog(), { wrapper: Surroundings });
    await press('Rude');
    await press('Words');
    expect(screen.getByText('Rude, Words')).toBeOnTheScreen();
    await press('Back');
    await press('Words');
    await user.press(screen.getByRole('switch', { name: /currently off/ }));
    await press('Submit report');

    expect(await screen.findByText('Report successfully submitted')).toBeOnTheScreen();
    expect(send.mock.calls).toEqual([
      [{ mainSelection: 'rude', subSelection: 'rude.words', note: '', blockUser: true }],
    ]);
    expect(screen.getByText('You have blocked this user:')).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
    await press('Done');
    expect(onClose).toHaveBeenCalledTimes(1);

    rerender(dialog(false));
    await waitFor(() => expect(screen.queryByText('Ann')).not.toBeOnTheScreen());
    rerender(dialog());
    expect(await screen.findByRole('button', { name: 'Absent' })).toBeOnTheScreen();
  });

  it.each([
    ['refused', () => Promise.resolve({ error: { message: 'Not twice.' } }), 'Error: Not twice.'],
    ['lost', () => Promise.reject(new Error('offline')), /^Error: We're working on a solution/],
  ])('keeps the note of a report that was %s, and sends it again', async (_, fail, message) => {
    send.mockImplementationOnce(fail);
    render(dialog(), { wrapper: Surroundings });
    await press('None of the above');
    await press('Submit report');
    expect(await screen.findByText(/Please add a note/)).toBeOnTheScreen();
    expect(send).not.toHaveBeenCalled();

    await user.type(screen.getByLabelText('Add a note'), 'Sings at night');
    await press('Submit report');
    expect(await screen.findByText(message)).toBeOnTheScreen();
    await press('Submit report');
    expect(await screen.findByText('Additional note:')).toBeOnTheScreen();
    expect(send).toHaveBeenLastCalledWith(expect.objectContaining({ note: 'Sings at night' }));
  });
});

test('a report of a job walks down any number of reasons and shows why it was refused', async () => {
  send.mockResolvedValueOnce({ error: { message: 'Not twice.' } });
  const reason = { value: 'pay.late', label: 'Late' };
  const pay = { value: 'pay', label: 'Pay', childReasons: [reason] };
  render(
    <ReportItemDialog
      open
      isJob
      item={{ title: 'Baker', image: {} }}
      seller={{ username: 'Bakery' }}
      reasons={[{ value: 'offer', label: 'The offer', childReasons: [pay] }]}
      onClose={onClose}
      onReportItemSubmit={send}
    />,
    { wrapper: Surroundings },
  );
  expect(screen.getByText('Why do you want to report this job?')).toBeOnTheScreen();
  expect(screen.queryByText('None of the above')).toBeNull();
  await press('The offer');
  await press('Pay');
  await press('Late');
  await press('Submit report');
  expect(await screen.findByText('Not twice.')).toBeOnTheScreen();
  await press('Got it');
  await press('Submit report');
  expect(await screen.findByText('Report successfully submitted')).toBeOnTheScreen();
  expect(send.mock.calls).toEqual([[{ reason, notes: '' }], [{ reason, notes: '' }]]);
  expect(screen.queryByText('Additional note:')).toBeNull();
});
