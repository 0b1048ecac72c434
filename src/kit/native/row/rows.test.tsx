import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LDFlexibleRow } from './LDFlexibleRow';
import { LDFlexibleRowContainer } from './LDFlexibleRowContainer';
import { LDSelectableContextProvider, useSelectable } from './LDSelectableContextProvider';
import { LDSelectableRow } from './LDSelectableRow';

jest.mock('../LDSeparator', () => ({ LDSeparator: () => mockLine }));
const mockLine = <Text>line</Text>;

test.each([
  [false, 3],
  [true, 2],
])('rows have lines around them; without the first: %s', (skipFirstSeparator, count) => {
  render(
    <LDFlexibleRowContainer skipFirstSeparator={skipFirstSeparator}>
      <Text>Name</Text>
      {false}
      <Text>Place</Text>
    </LDFlexibleRowContainer>,
  );
  expect(screen.getAllByText('line')).toHaveLength(count);
});

test('a row can be pressed beside what else can be pressed in it', () => {
  const open = jest.fn();
  const change = jest.fn();
  const explain = jest.fn();
  render(
    <LDFlexibleRow
      mainContent="Alerts"
      subContent={{
        subText: 'By mail.',
        clickableSubText: 'Why?',
        clickableSubTextClickAction: explain,
      }}
      clickAction={open}
      rightAction={{
        type: 'switch',
        props: { accessibilityLabel: 'Allow alerts', state: false, onChange: change },
      }}
    />,
  );
  fireEvent.press(screen.getByRole('switch', { name: 'Allow alerts' }));
  fireEvent.press(screen.getByRole('link', { name: 'Why?' }));
  expect(open).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Alerts' }));
  expect([open, change, explain].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
  expect(change).toHaveBeenCalledWith(true);
});

function Chosen() {
  return <Text>{`chosen: ${useSelectable().selected.join(' ')}`}</Text>;
}

test.each([
  ['one', {}, 'chosen: 2', 'chosen: 2'],
  ['one or none', { enableSingleSelectDeselect: true }, 'chosen: 2', 'chosen: '],
  ['several', { multiSelect: true }, 'chosen: 1 2', 'chosen: 1'],
])('of a list with %s choices', (_kind, mode, once, twice) => {
  const deselected = jest.fn();
  render(
    <LDSelectableContextProvider initialSelections={['1']} {...mode}>
      <LDSelectableRow selectId="1" mainContent="First" />
      <LDSelectableRow selectId="2" mainContent="Second" onDidDeselect={deselected} />
      <LDSelectableRow selectId="3" mainContent="Third" disabled />
      <Chosen />
    </LDSelectableContextProvider>,
  );
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  press('Third');
  press('Second');
  expect(screen.getByText(once)).toBeOnTheScreen();
  press('Second');
  expect(screen.getByText(twice)).toBeOnTheScreen();
  expect(deselected).toHaveBeenCalledTimes(once === twice ? 0 : 1);
});
