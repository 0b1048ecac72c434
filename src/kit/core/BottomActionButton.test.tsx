import { act, render, screen, userEvent } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { BottomActionButton } from './BottomActionButton';

it('stands above the tab bar, and below the edge while it is hidden', async () => {
  jest.useFakeTimers();
  const showButton = makeMutable(true);
  const press = jest.fn();
  render(
    <BottomActionButton
      showButton={showButton}
      offset={-60}
      primaryCTA={{ label: 'Post a job', onClick: () => press('post') }}
      secondaryCTA={{ label: 'My Jobs', onClick: () => press('own') }}
      testId="Jobs"
    />,
  );
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.press(screen.getByRole('button', { name: 'My Jobs' }));
  await user.press(screen.getByRole('button', { name: 'Post a job' }));
  expect(press.mock.calls).toEqual([['own'], ['post']]);

  const place = () => screen.getByTestId('Jobs').props.jestAnimatedStyle.value.transform;
  expect(place()).toEqual([{ translateY: -60 }]);
  act(() => {
    showButton.set(false);
    jest.advanceTimersByTime(500);
  });
  expect(place()).toEqual([{ translateY: 50 }]);
  jest.useRealTimers();
});
