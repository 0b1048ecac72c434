import { NavigationRouteContext, type Route } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { navigationRef } from './navigationRef';

const APP_NAME = 'Lindora';

/** Screen titles by the key of the screen's route. */
const titles = new Map<string, string>();

/** What the browser's tab, history and bookmarks call a screen. */
export function titleOf(route: Pick<Route<string>, 'key'> | undefined): string {
  const title = route && titles.get(route.key);
  return title ? `${title} · ${APP_NAME}` : APP_NAME;
}

/** Names the screen that calls it, as far as it is known. */
export function useScreenTitle(title?: string | null): void {
  const key = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!key || !title) return undefined;
    titles.set(key, title);
    const shown = navigationRef.getCurrentRoute();
    if (shown?.key === key) document.title = titleOf(shown);
    return () => {
      titles.delete(key);
    };
  }, [key, title]);
}
