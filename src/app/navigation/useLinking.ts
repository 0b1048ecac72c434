import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { LDNavigation } from '@/navigation/LDNavigation';
import { getPathFromState } from '@/navigation/links/getPathFromState';
import { getStateFromPath } from '@/navigation/links/getStateFromPath';
import { linkPrefixes } from '@/navigation/links/linkPrefixes';
import { getInitialURL, subscribeToLinks } from '@/navigation/links/linkSources';
import { addresses } from './screens/rootScreens';

/**
 * What the navigation container needs to know about links and addresses. While links are deferred, as during the
 * onboarding, the latest one waits and is opened afterwards.
 */
export function useLinking({ shouldDeferDeeplinks }: { shouldDeferDeeplinks: boolean }) {
  const [{ linking, deferral }] = useState(() => createLinking(shouldDeferDeeplinks));

  useEffect(() => {
    deferral.isActive = shouldDeferDeeplinks;
    const { heldPath } = deferral;
    if (shouldDeferDeeplinks || !heldPath) return;
    deferral.heldPath = undefined;
    // The end of the onboarding is a move of its own.
    openPath(heldPath);
  }, [shouldDeferDeeplinks, deferral]);

  return { linking };
}

const openPath = (path: string) =>
  LDNavigation.performWhenAvailable(() => LDNavigation.navigateToActionPath(path));

function createLinking(isActive: boolean) {
  let isRunning = false;
  const deferral: { isActive: boolean; heldPath?: string } = { isActive };
  const linking: LinkingOptions<ParamListBase> = {
    prefixes: linkPrefixes,
    config: addresses.config,
    getInitialURL,
    subscribe: (listener) =>
      subscribeToLinks((url) => {
        isRunning = true;
        listener(url);
        isRunning = false;
      }),
    getStateFromPath: (path) => {
      if (!deferral.isActive && !isRunning) return getStateFromPath(path, addresses);
      // Of a link that comes while the app runs, the container would put the screens in place of all that are open.
      if (!deferral.isActive) openPath(path);
      else if (path !== '/') deferral.heldPath = path;
      return undefined;
    },
    getPathFromState: (state) => getPathFromState(state, addresses),
  };
  return { linking, deferral };
}
