import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { ResetClassifiersDocument } from '@/graphql/generated/affinities';
import * as reloading from '@/platform/bundle/reloadApp';
import { selectOnboardingSteps, setOnboardingSteps } from '@/state/slices/onboarding';
import { selectSearchLocation, setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { DevSettingsOnboardingStateScreen } from './DevSettingsOnboardingStateScreen';

test('only the chosen sections are forgotten, and the app starts anew although one fails', async () => {
  const reload = jest.spyOn(reloading, 'reloadApp').mockResolvedValue();
  server.answer(ResetClassifiersDocument, { resetClassifiers: false });
  store.dispatch(setOnboardingSteps({ getStarted: { completed: true } }));
  store.dispatch(setSearchLocation({ locationName: 'Portland, OR', lat: 45.5, lon: -122.7 }));
  await openScreen(DevSettingsOnboardingStateScreen, { user: {} });
  const button = () => screen.getByRole('button', { name: 'Reset data and state' });
  expect(screen.getByText('Nothing to reset.')).toBeOnTheScreen();
  expect(button()).toBeDisabled();

  fireEvent.press(screen.getByRole('switch', { name: 'FTUE Flags' }));
  fireEvent.press(screen.getByRole('switch', { name: 'Flow Steps' }));
  expect(screen.getByText('Will reset Flow Steps and FTUE Flags')).toBeOnTheScreen();
  expect(screen.getByText('true')).toBeOnTheScreen();
  fireEvent.press(button());
  expect(selectOnboardingSteps(store.getState())).toEqual({});
  expect(selectSearchLocation(store.getState())?.locationName).toBe('Portland, OR');
  expect(reload).not.toHaveBeenCalled();
  await waitFor(() => expect(reload).toHaveBeenCalledTimes(1));
});
