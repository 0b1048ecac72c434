import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, Text } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { BottomTabContainer } from './BottomTabContainer';

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: { frame: { x: 0, y: 0, width: 400, height: 800 } },
}));

const Window = ({ width, height }: { width: number; height: number }) => (
  <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
    <BottomTabContainer>
      <Text>Tabs</Text>
    </BottomTabContainer>
  </SafeAreaFrameContext>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['lose no room to the keyboard', { width: 400, height: 450 }, true, { width: 400, height: 800 }],
  ['fit into a lower window', { width: 400, height: 450 }, false, { width: 400, height: 450 }],
  ['turn with the phone', { width: 800, height: 400 }, false, { width: 800, height: 400 }],
  ['fill a taller window', { width: 400, height: 900 }, true, { width: 400, height: 900 }],
])('the tabs %s', (_, window, isKeyboardShown, expected) => {
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(isKeyboardShown);
  render(<Window width={400} height={800} />);
  screen.rerender(<Window {...window} />);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.toJSON()).toHaveProperty('props.style', expected);
});
