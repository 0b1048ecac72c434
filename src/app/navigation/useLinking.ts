import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { LDNavigation } from '@/navigation/LDNavigation';
import { getPathFromState } from '@/navigation/links/getPathFromState';
import { getStateFromPath } from '@/navigation/links/getStateFromPath';
import { linkPrefixes } from '@/navigation/links/linkPrefixes';
import { getInitialURL, subscribeToLinks } from '@/navigation/links/linkSources';
import { addresses } from './screens';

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
    LDNavigation.performWhenAvailable(() => LDNavigation.navigateToActionPath(heldPath));
  }, [shouldDeferDeeplinks, deferral]);

  return { linking };
}

function createLinking(isActive: boolean) {
  const deferral: { isActive: boolean; heldPath?: string } = { isActive };
  const linking: LinkingOptions<ParamListBase> = {
    prefixes: linkPrefixes,
    config: addresses.config,
    getInitialURL,
    subscribe: subscribeToLinks,
    getStateFromPath: (path) => {
      if (!deferral.isActive) return getStateFromPath(path, addresses);
      if (path !== '/') deferral.heldPath = path;
      return undefined;
    },
    getPathFromState: (state) => getPathFromState(state, addresses),
  };
  return { linking, deferral };
}
