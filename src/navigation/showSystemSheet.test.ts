import * as ReactNative from 'react-native';
import { openMenus } from './openMenus';
import { showSystemSheet } from './showSystemSheet.ios';

const show = jest.spyOn(ReactNative.ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation();
const dismiss = jest.spyOn(ReactNative.ActionSheetIOS, 'dismissActionSheet').mockImplementation();

function open() {
  const callback = jest.fn();
  showSystemSheet({ options: ['Share', 'Cancel'], cancelButtonIndex: 1 }, callback);
  return { callback, choose: (index: number) => show.mock.lastCall?.[1](index) };
}
beforeEach(() => dismiss.mockClear());

it('takes the sheet away for a link once, and reports it as left', () => {
  const { callback } = open();
  openMenus.tell();
  openMenus.tell();
  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(callback.mock.calls).toEqual([[1]]);
});

// Asked to take away a sheet that has gone, the phone would empty a list that is empty.
it('leaves a sheet alone that a choice has closed', () => {
  const { callback, choose } = open();
  choose(0);
  openMenus.tell();
  expect(dismiss).not.toHaveBeenCalled();
  expect(callback.mock.calls).toEqual([[0]]);
});
