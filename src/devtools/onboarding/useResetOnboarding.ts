import { useState } from 'react';
import {
  useDeleteUserPreferencesMutation,
  useResetClassifiersMutation,
} from '@/graphql/generated/affinities';
import { reloadApp } from '@/platform/bundle/reloadApp';
import { logError } from '@/platform/debugLog';
import { clearIsFirstLaunch, clearOnboardingSteps } from '@/state/slices/onboarding';
import { clearSearchLocation } from '@/state/slices/search';
import { useAppDispatch } from '@/state/store';
import { useDevSettingsNavigation } from '../useDevSettingsNavigation';

/** What the app remembers of somebody's first steps. */
export type Section = 'flowSteps' | 'firstInstall' | 'location' | 'ftueFlags' | 'buyerInterests';

export type BurnState = 'notBurning' | 'burning' | 'burnt';

/** Seconds that one flame lives. */
export const FLAME_LIFE = 2;

const pause = () => new Promise((resolve) => setTimeout(resolve, FLAME_LIFE * 1000));

const log = (error: unknown) => logError(error, 'Onboarding reset');

/** Forgets the chosen sections and starts the app anew. A section that fails doesn't hold up the others. */
export function useResetOnboarding() {
  const dispatch = useAppDispatch();
  const [resetClassifiers] = useResetClassifiersMutation();
  const [deletePreferences] = useDeleteUserPreferencesMutation();
  const { closeDevSettings } = useDevSettingsNavigation();
  const [burnState, setBurnState] = useState<BurnState>('notBurning');

  const resets: Record<Section, () => unknown> = {
    firstInstall: () => dispatch(clearIsFirstLaunch()),
    flowSteps: () => dispatch(clearOnboardingSteps()),
    location: () => dispatch(clearSearchLocation()),
    ftueFlags: () => resetClassifiers({ variables: { input: { firstTimePoster: true } } }),
    buyerInterests: () => deletePreferences(),
  };

  async function reset(sections: readonly Section[]) {
    const tasks = sections.map(async (section) => {
      try {
        await resets[section]();
      } catch (error) {
        log(error);
      }
    });
    setBurnState('burning');
    await pause();
    setBurnState('burnt');
    await pause();
    await Promise.all(tasks);
    // The sheet is closed first: it would open again after the restart and cover the first steps.
    closeDevSettings();
    await reloadApp().catch(log);
  }

  return { burnState, reset };
}
