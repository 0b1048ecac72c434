import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { experimentClient } from '@/config/experiments/experimentClient';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  ForceBucketForStatsigExperimentDocument,
  GetAllStatsigExperimentsDocument,
  RemoveForcedBucketForStatsigExperimentDocument,
} from '@/graphql/generated/experiments';
import { sha256 } from '@/platform/device/random';
import { http } from '@/platform/network/http';
import { openAlert } from '@/platform/screen/alert.web';
import { DevSettingsExperimentsScreen } from './DevSettingsExperimentsScreen';

const groups = (selected?: string) =>
  ['Control', 'Test'].map((name) => ({ name, selected: name === selected }));

const experiment = (experimentId: string, idType: string, selected?: string) => ({
  experimentId,
  idType,
  status: 'active',
  layerId: experimentId === 'buttons' ? 'Colours' : null,
  description: null,
  groups: groups(selected),
});

const answerExperiments = () =>
  server.answer(GetAllStatsigExperimentsDocument, {
    statsigExperimentationList: {
      forcedExperiments: [experiment('zoom', 'deviceID', 'Test')],
      experiments: [experiment('buttons', 'deviceID'), null, experiment('chats', 'userID', 'Control')],
    },
  });

const press = (name: string, role = 'switch') => fireEvent.press(screen.getByRole(role, { name }));
const rows = () => screen.queryAllByText(/^(zoom|buttons|chats)$/).map(({ props }) => props.children);

test('forced experiments come first, and all are found by name or layer', async () => {
  answerExperiments();
  await openScreen(DevSettingsExperimentsScreen);
  await screen.findByText('zoom');
  expect(rows()).toEqual(['zoom', 'buttons', 'chats']);
  expect(screen.getByText('Log in')).toBeOnTheScreen();
  expect(screen.queryByRole('switch', { name: 'chats' })).not.toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Search for anything'), 'COLOUR');
  expect(rows()).toEqual(['buttons']);
});

test('changes are sent together, each for the person or the device, and reach the running app', async () => {
  answerExperiments();
  const sent: unknown[] = [];
  server.answer(ForceBucketForStatsigExperimentDocument, ({ input }) => {
    sent.push(['force', input]);
    return { forceBucketForStatsigExperiment: true };
  });
  server.answer(RemoveForcedBucketForStatsigExperimentDocument, ({ input }) => {
    sent.push(['remove', input]);
    return { removeForcedBucketForStatsigExperiment: true };
  });
  jest
    .spyOn(http, 'post')
    .mockResolvedValue({ status: 200, data: { disc_save_item_animation: { enabled: true } } });
  await openScreen(DevSettingsExperimentsScreen, { user: { id: 7 } });
  await screen.findByText('zoom');

  press('buttons');
  expect(screen.getByText('Selected Variant: Control')).toBeOnTheScreen();
  press('buttons');
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
  press('zoom');
  press('chats');
  press('Selected Variant: Control', 'button');
  press('Test', 'radio');
  const realTimeout = setTimeout;
  jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation((run, duration) => realTimeout(run, duration === 10_000 ? 0 : duration));
  await act(async () => press('Apply (2)', 'button'));
  await waitFor(() => expect(sent).toHaveLength(2));

  const device = expect.stringMatching(/^[0-9a-f]{64}$/);
  // Neither waits for the other.
  const changes = [
    ['remove', { experimentId: 'zoom', groupId: 'Test', hashedId: device }],
    ['force', { experimentId: 'chats', groupId: 'Test', hashedId: await sha256('7') }],
  ];
  expect(sent).toEqual(expect.arrayContaining(changes));
  await waitFor(() =>
    expect(experimentClient.getExperiment('disc_save_item_animation').get('enabled')).toBe(true),
  );
  jest.restoreAllMocks();
});

test('a refused change is told, and can be sent again', async () => {
  answerExperiments();
  server.answer(ForceBucketForStatsigExperimentDocument, { forceBucketForStatsigExperiment: false });
  await openScreen(DevSettingsExperimentsScreen);
  await screen.findByText('zoom');
  press('buttons');
  await act(async () => press('Apply (1)', 'button'));
  await waitFor(() => expect(openAlert()?.title).toBe('Not everything was applied'));
  expect(screen.getByRole('button', { name: 'Apply (1)' })).toBeEnabled();
});
