import { fireEvent, render, screen } from '@testing-library/react-native';
import { WheelPicker } from './WheelPicker';

const years = [2026, 2025, 2024].map((value) => ({ label: String(value), value }));

it('reports what is tapped, and leaves the choice to its owner', () => {
  const handleChange = jest.fn();
  render(
    <WheelPicker title="Year" value={2025} listOfItems={years} handleChange={handleChange} testId="year" />,
  );
  fireEvent(screen.getByTestId('year.wheel'), 'layout', { nativeEvent: { layout: { height: 400 } } });
  expect(screen.getByRole('radio', { name: '2025' })).toBeChecked();
  expect(handleChange).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('radio', { name: '2024' }));
  expect(handleChange.mock.calls).toEqual([[2024]]);
  expect(screen.getByRole('radio', { name: '2025' })).toBeChecked();
});
