import { record } from '../services/recorder';
import type { Urgency } from './announce';

/** Announcements stay long enough to be read; later nobody should find them below another screen. */
const SHOWN_MS = 5000;

/** A screen reader only reads changes of a region that was there before. */
const addRegion = (urgency: Urgency): HTMLElement | undefined => {
  const region = globalThis.document?.createElement('div');
  if (!region) return undefined;
  region.setAttribute('aria-live', urgency);
  region.style.cssText = 'position:fixed;top:0;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  document.body.append(region);
  return region;
};

const regions = { polite: addRegion('polite'), assertive: addRegion('assertive') };

export const announce = (text: string, urgency: Urgency = 'polite'): void => {
  record('screenReader', 'announce', { text, urgency });
  const region = regions[urgency];
  if (!region) return;
  // A line of its own is read even when its text is the same as before, or when another comes at the same moment.
  const line = document.createElement('p');
  line.textContent = text;
  region.append(line);
  setTimeout(() => line.remove(), SHOWN_MS);
};
