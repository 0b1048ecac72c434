import { render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { SavedList } from './SavedList';
import { SaveToListDialog } from './SaveToListDialog';
import type { SavedListRecord } from './savedList';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const image = { src: '', alt: '' };
const quick = { id: '1', label: 'Quick', image, itemCount: 1, default: true };
const kitchen = { id: '2', label: 'Kitchen', image, itemCount: 2, default: false, selected: true };
const list: SavedListRecord[] = [quick, { ...quick, id: '3', label: 'Second quick' }, kitchen];

const onSelected = jest.fn();
const onDelete = jest.fn();
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

test('a list takes an item in and gives it back at once', async () => {
  render(
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={metrics}>
        <SaveToListDialog open list={list} onClose={jest.fn()} onSelected={onSelected} />
      </SafeAreaProvider>
    </IntlProvider>,
  );
  await press('Save to Quick list');
  await press('Item is currently saved to Quick list');
  await press('Item is currently saved to Kitchen list');
  expect(screen.getByRole('button', { name: 'Save to Kitchen list' })).toBeOnTheScreen();
  expect(onSelected.mock.calls).toEqual([[quick], [quick], [kitchen]]);
  expect(screen.queryByText('Second quick')).toBeNull();
});

test('only lists of one’s own can be deleted, without being opened', async () => {
  onSelected.mockClear();
  render(
    <IntlProvider locale="en">
      <SavedList list={list} onSelected={onSelected} onDelete={onDelete} />
    </IntlProvider>,
  );
  expect(screen.getByText('1 item')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Delete Quick' })).toBeNull();
  await press('Delete Kitchen');
  expect(onDelete).toHaveBeenCalledWith(kitchen);
  expect(onSelected).not.toHaveBeenCalled();
});
