import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { SelectablePill } from './SelectablePill';

function Choice({ limit = 1 }: { limit?: number }) {
  const [selected, setSelected] = useState(false);
  return (
    <SelectablePill
      label="Retail"
      selected={selected}
      shakeOnClick={limit === 0}
      onClick={() => setSelected(!selected && limit > 0)}
    />
  );
}

const press = () => userEvent.setup().press(screen.getByRole('checkbox', { name: 'Retail' }));

it('is chosen only when its owner says so', async () => {
  const { rerender } = render(<Choice limit={0} />);
  await press();
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  rerender(<Choice />);
  await press();
  expect(screen.getByRole('checkbox')).toBeChecked();
  await press();
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

it('can’t be pressed while it loads', () => {
  render(<SelectablePill label="Retail" loading onClick={jest.fn()} testId="Pill" />);
  expect(screen.getByTestId('Pill.Loading', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.queryByRole('checkbox')).not.toBeOnTheScreen();
});
