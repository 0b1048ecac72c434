import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { forceExperiments } from '@/config/experiments/experimentClient';
import { openScreen } from '@/domain/testing/openScreen';
import { clearOnboardingSteps } from '@/state/slices/onboarding';
import { store } from '@/state/store';
import {
  numberOfSaveItemAnimationsShownThisSession as shown,
  useShouldShowSaveItemAnimation,
} from './useShouldShowSaveItemAnimation';

let isSaved: boolean;
let save: () => void;

function Heart() {
  const { shouldShowSaveItemAnimation, handleSaveItemInteracted } = useShouldShowSaveItemAnimation({
    itemDataLoading: false,
    listingIsSaved: isSaved,
  });
  save = handleSaveItemInteracted;
  return <Text>{shouldShowSaveItemAnimation ? 'beats' : 'rests'}</Text>;
}

/** Looks at an item for longer than the heart waits. */
async function look() {
  await openScreen(Heart);
  await act(() => jest.advanceTimersByTimeAsync(1100));
  const beats = screen.queryByText('beats') !== null;
  const press = save;
  screen.unmount();
  return { beats, press };
}

beforeEach(() => {
  jest.useFakeTimers();
  isSaved = false;
  shown.value = 0;
  store.dispatch(clearOnboardingSteps());
  forceExperiments({ disc_save_item_animation: { enabled: true } });
});
afterEach(() => jest.useRealTimers());

test('the heart beats for three items, but not for a saved one', async () => {
  isSaved = true;
  expect((await look()).beats).toBe(false);
  isSaved = false;
  const looks = [await look(), await look(), await look(), await look()];
  expect(looks.map(({ beats }) => beats)).toEqual([true, true, true, false]);
});

test('whoever has pressed it needs no hint', async () => {
  (await look()).press();
  expect((await look()).beats).toBe(false);
});
