import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/domain/testing/openScreen';
import { TransitionsExamples } from './TransitionsExamples';

const boxes = () => screen.queryAllByText(/^[^.:]+$/).length;

test('one button leads all examples through their three states and back', async () => {
  await openScreen(TransitionsExamples);
  const next = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Next' })));
  const titles = screen.getAllByRole('heading').length;
  expect(titles).toBe(22);
  const empty = boxes();
  for (const [state, added] of [
    ['Mounted', 22],
    ['WithIcon', 22],
    ['Unmounted', 0],
    ['Mounted', 22],
  ] as const) {
    await next();
    expect(screen.getByText(state)).toBeOnTheScreen();
    expect(boxes() - empty).toBe(added);
  }
});
