import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { KeyboardAvoidingView } from './KeyboardAvoidingView';

test("Android's keyboard makes room for itself and leaves no gap behind", async () => {
  render(<KeyboardAvoidingView behavior="padding" testID="view" />);
  const view = screen.getByTestId('view');
  const layout = { x: 0, y: 0, width: 390, height: 844 };
  await act(async () => view.props.onLayout({ nativeEvent: { layout }, persist: jest.fn() }));

  /** Android measures without the system's bars once the keyboard has gone. */
  for (const [event, screenY, room] of [
    ['keyboardDidShow', 520, 324],
    ['keyboardDidHide', 772, 0],
    ['keyboardDidShow', 520, 324],
  ] as const) {
    await act(async () => void DeviceEventEmitter.emit(event, { duration: 0, endCoordinates: { screenY } }));
    expect(screen.getByTestId('view')).toHaveStyle({ paddingBottom: room });
  }
});
