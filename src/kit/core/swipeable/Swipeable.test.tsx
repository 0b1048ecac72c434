import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { useScreenReader } from '@/platform/screen/screenReader';
import { ButtonBase } from '../ButtonBase';
import { Text } from '../Text';
import { Swipeable, type SwipeableHandle } from './Swipeable';
import { SwipeableAction } from './SwipeableAction';
import { SwipeableProvider } from './SwipeableProvider';

jest.mock('@/platform/screen/screenReader', () => ({ useScreenReader: jest.fn(() => false) }));

const lampRow = createRef<SwipeableHandle>();
const onOpen = jest.fn();
const onDelete = jest.fn();

const rows = [
  { title: 'Lamp', action: 'Delete Lamp' },
  { title: 'Sofa', action: 'Delete Sofa' },
];

const draw = () =>
  render(
    <SwipeableProvider>
      {rows.map(({ title, action }) => (
        <Swipeable
          key={title}
          testId={title}
          ref={title === 'Lamp' ? lampRow : undefined}
          renderRightActions={() => (
            <SwipeableAction variant="destructive" onClick={() => onDelete(title)}>
              {action}
            </SwipeableAction>
          )}
        >
          <ButtonBase onClick={() => onOpen(title)}>
            <Text>{title}</Text>
          </ButtonBase>
        </Swipeable>
      ))}
    </SwipeableProvider>,
  );

const focusDelete = (title: string) =>
  fireEvent(screen.getByTestId(`${title}Actions`), 'focus', { target: undefined });

/** A row that stands open takes no press. */
async function isOpen(title: string) {
  onOpen.mockClear();
  await userEvent.press(screen.getByRole('button', { name: title }));
  return onOpen.mock.calls.length === 0;
}

it('opens as the keyboard reaches its actions, and closes the row that was open', async () => {
  draw();
  expect(await isOpen('Lamp')).toBe(false);

  focusDelete('Lamp');
  expect(await isOpen('Lamp')).toBe(true);

  focusDelete('Sofa');
  expect(await isOpen('Lamp')).toBe(false);
  expect(await isOpen('Sofa')).toBe(true);

  await userEvent.press(screen.getByRole('button', { name: 'Delete Sofa' }));
  expect(onDelete).toHaveBeenCalledWith('Sofa');
});

it('closes when asked to, as for a recycled row', async () => {
  draw();
  focusDelete('Lamp');
  act(() => lampRow.current?.close());
  expect(await isOpen('Lamp')).toBe(false);
});

it('shows the actions beside the rows to who hears the screen', async () => {
  jest.mocked(useScreenReader).mockReturnValue(true);
  draw();
  expect(screen.queryByTestId('LampActions')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Delete Lamp' }));
  expect(onDelete).toHaveBeenCalledWith('Lamp');
});
