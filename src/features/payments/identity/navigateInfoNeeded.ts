import { LDNavigation } from '@/navigation/LDNavigation';

type InfoNeeded = readonly { actionPath: string | null }[] | null | undefined;

const isIdentityPath = (path: string | null | undefined) => path?.includes('kyc') === true;

/** The path of what the server wants to know next about a seller, identity first; nothing once it knows enough. */
export function findNextStep(infoNeeded: InfoNeeded, currentType?: string): string | undefined {
  const [first, second] = infoNeeded ?? [];
  if (!first) return undefined;
  const chosen = !isIdentityPath(first.actionPath) && isIdentityPath(second?.actionPath) ? second : first;
  const path = chosen?.actionPath ?? '';
  // Asked again for what has just been sent, we would show the same screen for ever.
  return currentType && path.includes(currentType) ? undefined : path;
}

/** Opens the screen for what the server needs to know. Without one, `close` runs. */
export function navigateInfoNeeded(infoNeeded: InfoNeeded, close?: () => void, currentType?: string) {
  const path = findNextStep(infoNeeded, currentType);
  if (path === undefined) close?.();
  else LDNavigation.performWhenAvailable(() => LDNavigation.navigateToActionPath(path));
}
