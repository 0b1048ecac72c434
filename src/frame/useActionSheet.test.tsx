import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useActionSheet } from './useActionSheet';

const mockShow = jest.fn();
const mockHide = jest.fn(() => mockShow.mock.lastCall[0].BottomSheetProps.onClose());
jest.mock('@/kit/core/sheet/BottomSheetModalProvider', () => ({
  useBottomSheetModal: () => ({ show: mockShow, hide: mockHide }),
}));
jest.spyOn(LDNavigation, 'performWhenAvailable').mockImplementation((action) => action());

const options = ['Try again', 'Remove', 'Cancel'];

function open(choices: Parameters<ReturnType<typeof useActionSheet>['show']>[0]) {
  const callback = jest.fn();
  renderHook(useActionSheet).result.current.show(choices, callback);
  render(mockShow.mock.lastCall[0].content());
  return callback;
}

it('reports the choice once the sheet is gone', () => {
  const callback = open({ options, cancelButtonIndex: 2 });
  fireEvent.press(screen.getByRole('button', { name: 'Remove' }));
  expect(callback.mock.calls).toEqual([[1]]);
});

it('takes leaving for the way out, if there is one', () => {
  const callback = open({ options, cancelButtonIndex: 2 });
  mockHide();
  expect(callback.mock.calls).toEqual([[2]]);

  const other = open({ options });
  mockHide();
  expect(other).not.toHaveBeenCalled();
});
