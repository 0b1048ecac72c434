import type { Urgency } from './announce';
import { record } from './services/recorder';

const regions: Partial<Record<Urgency, HTMLElement>> = {};

const regionFor = (urgency: Urgency) => {
  const region = document.createElement('div');
  region.setAttribute('aria-live', urgency);
  region.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  document.body.append(region);
  return region;
};

export const announce = (text: string, urgency: Urgency = 'polite'): void => {
  record('screenReader', 'announce', { text, urgency });
  if (!globalThis.document) return;
  regions[urgency] ??= regionFor(urgency);
  // A new node is read even when the text is the same as before.
  const line = document.createElement('p');
  line.textContent = text;
  regions[urgency].replaceChildren(line);
};
