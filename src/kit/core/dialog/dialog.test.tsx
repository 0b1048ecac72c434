import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { createLocalApolloError } from '@/data/errors/createLocalApolloError';
import { LDNavigation } from '@/navigation/LDNavigation';
import { pressBack } from '@/platform/screen/back.web';
import { ButtonBase } from '../ButtonBase';
import { Text } from '../Text';
import { Dialog, type DialogProps } from './Dialog';
import { DialogHeader } from './DialogHeader';
import { DialogProvider, useDialog } from './DialogProvider';
import { useConfirmationDialogIfNeeded } from './useConfirmationDialogIfNeeded';

jest.useFakeTimers();

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
};

type Operations = ReturnType<typeof useDialog> & ReturnType<typeof useConfirmationDialogIfNeeded>;
const dialog: Partial<Operations> = {};

function Caller() {
  Object.assign(dialog, useDialog(), useConfirmationDialogIfNeeded());
  return null;
}

const Host = ({ children }: PropsWithChildren) => (
  <IntlProvider locale="en">
    <DialogProvider>
      <Caller />
      {children}
    </DialogProvider>
  </IntlProvider>
);

beforeEach(() => {
  render(<Host />);
});

/** Nothing below the dialog hears of it. */
const pressBackKey = () => act(() => expect(pressBack()).toBe(true));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const untilGone = () => act(() => jest.runAllTimers());

describe('a question', () => {
  const onPress = jest.fn();
  const onCancel = jest.fn();
  const action = { label: 'Delete', onPress };
  beforeEach(() => jest.clearAllMocks());

  it('is answered once, however often one presses', () => {
    act(() => dialog.openAcknowledgeDialog?.({ title: 'Delete list', action, cancelable: true, onCancel }));
    // The second press comes before anything is drawn anew.
    act(() => {
      press('Delete');
      press('Delete');
    });
    press('Cancel');
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(onCancel).not.toHaveBeenCalled();
    untilGone();
    expect(screen.queryByText('Delete list')).toBeNull();
  });

  it('takes no answer from the second tap on the button that asked', () => {
    const ask = () => dialog.openAcknowledgeDialog?.({ title: 'Sure?', action });
    render(<ButtonBase aria-label="Edit" onClick={ask} />, { wrapper: Host });
    const tap = (name: string) =>
      fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: { pageX: 286, pageY: 500 } });
    tap('Edit');
    tap('Delete');
    expect(onPress).not.toHaveBeenCalled();
    jest.advanceTimersByTime(600);
    tap('Delete');
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  it('takes the back key for its way out, if it has one', () => {
    act(() => dialog.openAcknowledgeDialog?.({ title: 'Sorry', action, onCancel }));
    pressBackKey();
    expect(onCancel).not.toHaveBeenCalled();
    act(() =>
      dialog.openAcknowledgeDialog?.({
        title: 'Sure?',
        action,
        cancelAction: { label: 'No', onPress: onCancel },
      }),
    );
    pressBackKey();
    expect(onCancel).toHaveBeenCalledTimes(1);
    expect(onPress).not.toHaveBeenCalled();
  });

  it('comes before changes are given up, and only then', () => {
    const discard = { description: 'You have unsaved changes.', onConfirm: onPress };
    dialog.openConfirmationDialogIfNeeded?.({ ...discard, hasChanged: false });
    expect(onPress).toHaveBeenCalledTimes(1);
    act(() => dialog.openConfirmationDialogIfNeeded?.({ ...discard, hasChanged: true }));
    expect(onPress).toHaveBeenCalledTimes(1);
    press('Discard');
    expect(onPress).toHaveBeenCalledTimes(2);
  });
});

describe('an error', () => {
  const actions = ['One', 'Two', 'Three'].map((label) => ({ label, actionPath: `help/${label}` }));

  it.each([
    [{}, ['Got it']],
    [{ actions, dismissible: true }, ['Dismiss', 'One']],
    [{ actions }, ['One', 'Two']],
  ])('%#: offers %s', (exception, labels) => {
    const error = createLocalApolloError({ title: 'Not now', message: 'Wait a little.', ...exception }, 400);
    act(() => dialog.openErrorDialog?.({ error }));
    expect(screen.getByText('Not now')).toBeOnTheScreen();
    expect(screen.getAllByRole('button')).toHaveLength(labels.length);
    for (const name of labels) screen.getByRole('button', { name });
  });

  it('closes before it opens what the server offers', () => {
    const navigate = jest.spyOn(LDNavigation, 'navigateToActionPath').mockResolvedValue();
    jest.spyOn(LDNavigation, 'performWhenAvailable').mockImplementation((run) => run());
    act(() =>
      dialog.openErrorDialog?.({ error: createLocalApolloError({ title: 'Not now', actions }, 400) }),
    );
    press('One');
    expect(navigate).toHaveBeenCalledWith('help/One');
    untilGone();
    expect(screen.queryByText('Not now')).toBeNull();
  });
});

describe('a dialog of its owner’s making', () => {
  const onClose = jest.fn();
  const draw = (props: Partial<DialogProps>) => (
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={metrics}>
        <Dialog
          open
          onClose={onClose}
          aria-labelledby="name-dialog-title"
          BackdropProps={{ testId: 'beside' }}
          {...props}
        >
          <DialogHeader
            title="Change name"
            DialogTitleProps={{ id: 'name' }}
            closeAction={{ onClick: () => onClose() }}
          />
          <Text>Typed text</Text>
        </Dialog>
      </SafeAreaProvider>
    </IntlProvider>
  );
  beforeEach(() => jest.clearAllMocks());

  it('asks its owner to close it, says why, and stays in sight until it has gone', () => {
    const { rerender } = render(draw({ variant: 'drawer' }));
    expect(screen.getByText('Change name')).toHaveProp('id', 'name-dialog-title');
    fireEvent.press(screen.getByTestId('beside'));
    pressBackKey();
    expect(onClose.mock.calls.map(([, reason]) => reason)).toEqual(['backdropClick', 'escapeKeyDown']);
    press('Close');
    expect(onClose).toHaveBeenCalledTimes(3);

    rerender(draw({ open: false }));
    expect(screen.getByText('Typed text')).toBeOnTheScreen();
    untilGone();
    expect(screen.queryByText('Typed text')).toBeNull();
  });

  it('holds out where a press beside it would lose what was typed', () => {
    render(draw({ disableBackdropClick: true }));
    fireEvent.press(screen.getByTestId('beside'));
    expect(onClose).not.toHaveBeenCalled();
  });
});
