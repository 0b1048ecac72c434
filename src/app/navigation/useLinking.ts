import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { LDNavigation } from '@/navigation/LDNavigation';
import { getPathFromState } from '@/navigation/links/getPathFromState';
import { getStateFromPath } from '@/navigation/links/getStateFromPath';
import { linkPrefixes } from '@/navigation/links/linkPrefixes';
import { getInitialURL, subscribeToLinks } from '@/navigation/links/linkSources';
import { getOwnPath } from '@/navigation/links/webAddresses';
import { openMenus } from '@/navigation/openMenus';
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
    // The held link waits for the router, as the end of the onboarding is a move of its own.
    openPath(heldPath);
  }, [shouldDeferDeeplinks, deferral]);

  return { linking };
}

/** Opens what comes from outside the app, and closes the menus that would lie over it. */
export function openPath(path: string) {
  openMenus.tell();
  LDNavigation.performWhenAvailable(() => LDNavigation.navigateToActionPath(path));
}

function createLinking(isActive: boolean) {
  let isRunning = false;
  /** The link that the container is reading, as it came. */
  let latest = '';
  const deferral: { isActive: boolean; heldPath?: string } = { isActive };
  const linking: LinkingOptions<ParamListBase> = {
    prefixes: linkPrefixes,
    config: addresses.config,
    getInitialURL: async () => {
      latest = (await getInitialURL()) ?? '';
      return latest;
    },
    subscribe: (listener) =>
      subscribeToLinks((url) => {
        latest = url;
        isRunning = true;
        listener(url);
        isRunning = false;
      }),
    getStateFromPath: (path) => {
      // The container takes a whole web address for a path as well, and one of its slashes away.
      const isWebAddress = /^https?:/.test(path);
      const link = isWebAddress ? latest : path;
      if (deferral.isActive) {
        if (path !== '/') deferral.heldPath = link;
        return undefined;
      }
      // Of a link that comes while the app runs, the container would put the screens in place of all that are open.
      const ownPath = isWebAddress ? getOwnPath(link) : path;
      // The navigators begin at Home by themselves: it would take all addresses to find that out.
      const isElsewhere = ownPath !== undefined && path !== '/';
      const state = isElsewhere && !isRunning ? getStateFromPath(ownPath, addresses) : undefined;
      // The router knows the page for an address without a screen.
      if (isRunning || (!state && path !== '/')) openPath(link);
      return state;
    },
    // A browser shows the held link meanwhile, so that it outlives a reload.
    getPathFromState: (state) =>
      (deferral.isActive && deferral.heldPath) || getPathFromState(state, addresses),
  };
  return { linking, deferral };
}
