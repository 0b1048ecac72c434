import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  DeleteUserAffinitiesDocument,
  GetPreferencesAndAffinitiesDocument,
} from '@/graphql/generated/affinities';
import { DevSettingsRemoveUserAffinitiesScreen } from './DevSettingsRemoveUserAffinitiesScreen';

test('what was deleted is counted down, and only what is there can be deleted', async () => {
  let affinities = [
    { id: 'a', name: 'Bikes', affinityOwner: 'USER' },
    { id: 'b', name: 'Boats', affinityOwner: null },
  ];
  server.answer(GetPreferencesAndAffinitiesDocument, () => ({
    preferencesAndAffinities: { affinities, userSelectedPreferences: [] },
  }));
  server.answer(DeleteUserAffinitiesDocument, ({ version }) => {
    if (version === 4) affinities = [];
    return { deleteUserAffinities: true };
  });
  await openScreen(DevSettingsRemoveUserAffinitiesScreen, { user: {} });
  await screen.findByText(/\(2\)/);
  fireEvent.press(screen.getByText('Affinities'));
  expect(screen.getByText('Boats')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Delete my user preferences' })).toBeDisabled();

  fireEvent.press(screen.getByRole('button', { name: 'Delete my category affinities' }));
  expect(await screen.findByText(/\(1\)/)).toBeOnTheScreen();
  await waitFor(() => expect(screen.getAllByText(/\(0\)/)).toHaveLength(2));
  expect(screen.getByRole('button', { name: 'Delete my category affinities' })).toBeDisabled();
});
