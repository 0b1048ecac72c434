import { fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Slider, type SliderProps } from './Slider';
import { labelOf, moveThumb, nearestThumb, tickCount } from './sliderValues';

const show = (props: Partial<SliderProps>) =>
  render(
    <IntlProvider locale="en">
      <Slider aria-label="Distance" {...props} />
    </IntlProvider>,
  );

it('reports each step of a screen reader, and keeps to the scale', () => {
  const onChange = jest.fn();
  show({ value: 4, max: 5, step: 1, onChange });
  const thumb = screen.getByLabelText('Distance');
  // The one role for which an iPhone hands on the reader's swipes.
  expect(thumb.props).toMatchObject({ accessibilityRole: 'adjustable' });
  fireEvent(thumb, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  fireEvent(thumb, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  expect(onChange.mock.calls).toEqual([
    [null, 5],
    [null, 3],
  ]);
});

it('names both ends of a range, and reports them together', () => {
  const onChange = jest.fn();
  show({ value: [20, 80], step: 5, onChange });
  const lower = screen.getByLabelText('Distance, Minimum');
  fireEvent(lower, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(onChange).toHaveBeenCalledWith(null, [25, 80]);
  expect(screen.getByLabelText('Distance, Maximum')).toBeOnTheScreen();
});

it('keeps thumbs from crossing, and gives a touch the thumb that can follow it', () => {
  const scale = { min: 0, max: 100, step: 10 };
  expect(moveThumb([20, 50], 0, 74, scale)).toEqual([50, 50]);
  expect(moveThumb([20, 50], 1, 500, scale)).toEqual([20, 100]);
  expect([nearestThumb([50, 50], 70), nearestThumb([50, 50], 30), nearestThumb([20, 80], 30)]).toEqual([
    1, 0, 0,
  ]);
});

it('reads marks as positions in their list', () => {
  const marks = [{ value: 5, label: '5 miles' }, { value: 10 }];
  expect([labelOf(0, marks), labelOf(1, marks), labelOf(1, marks, (value) => `${value} mi`)]).toEqual([
    '5 miles',
    '10',
    '10 mi',
  ]);
  expect([tickCount(true, { min: 0, max: 2.5 }), tickCount(marks, { min: 0, max: 9 })]).toEqual([4, 2]);
});
