import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ExperimentationDialog } from './ExperimentationDialog';
import type { Experiment } from './experiment';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

const variations = [
  { key: 'control', selected: false },
  { key: 'small', selected: true },
  { key: 'large', selected: true },
];
const tiles: Experiment = { id: '1', key: 'tile_size', enabled: true, variations };
const chat: Experiment = { id: '2', key: 'new_chat', variations };
const photos: Experiment = { id: '3', key: 'photo_search', variations: [] };

const onSubmit = jest.fn();
const onClose = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <IntlProvider locale="en">
        <ExperimentationDialog
          open
          forcedExperiments={[tiles]}
          experiments={[chat, photos]}
          onSubmit={onSubmit}
          onClose={onClose}
        />
      </IntlProvider>
    </SafeAreaProvider>,
  );
});

const press = (name: string | RegExp, role = 'button') =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));
const rows = () =>
  screen.getAllByText(/^(tile_size|new_chat|photo_search)$/).map(({ props }) => props.children);
const search = (text: string) => fireEvent.changeText(screen.getByLabelText('Search'), text);

test('a search leaves out sections without a hit, and ends with a look at an experiment', async () => {
  expect(rows()).toEqual(['tile_size', 'new_chat', 'photo_search']);
  search('CHAT');
  expect(rows()).toEqual(['new_chat']);
  expect(screen.queryByText('Enabled')).not.toBeOnTheScreen();
  await press(/new_chat/);
  await press('Back');
  expect(rows()).toHaveLength(3);
  expect(onSubmit).not.toHaveBeenCalled();
});

test('hands on the chosen variation and shows the list again', async () => {
  expect(screen.getAllByText('small')).toHaveLength(2);
  await press(/tile_size/);
  expect(screen.getByRole('radio', { name: 'large' })).toBeChecked();
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
  await press('control', 'radio');
  await press('Apply');
  expect(onSubmit.mock.calls[0]?.[0]).toEqual({
    enabled: true,
    variation: 'control',
    experimentKey: 'tile_size',
  });
  expect(rows()).toHaveLength(3);
  expect(onClose).not.toHaveBeenCalled();
});

test('an experiment that is switched off again has its first variation back', async () => {
  await press(/new_chat/);
  expect(screen.queryByRole('radio')).not.toBeOnTheScreen();
  await press('Enable experiments', 'switch');
  await press('control', 'radio');
  await press('Enable experiments', 'switch');
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
});

test('an experiment without variations can be enabled', async () => {
  await press('photo_search');
  await press('Enable experiments', 'switch');
  expect(screen.queryByText('Variations')).not.toBeOnTheScreen();
  await press('Apply');
  expect(onSubmit).toHaveBeenCalledTimes(1);
});
