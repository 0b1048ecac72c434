const TAB_STOPS = 'a[href], button, input, select, textarea, [tabindex="0"]';

/** As many presses of the Tab key are no long way. */
const NEAR = 5;

const isShown = (element: HTMLElement) =>
  !element.closest('[inert], [aria-hidden="true"]') && element.getClientRects().length > 0;

const scrolls = (element: Element, screen: Element) =>
  element.scrollHeight > element.clientHeight &&
  element.clientHeight > screen.clientHeight / 3 &&
  /auto|scroll/.test(getComputedStyle(element).overflowY);

const isOnPage = (element: Element | null, screen: Element): boolean =>
  element !== null &&
  element !== screen &&
  (scrolls(element, screen) || isOnPage(element.parentElement, screen));

const nameOf = (element: HTMLElement) =>
  element.ariaLabel || element.getAttribute('placeholder') || element.textContent;

/**
 * What stands below the screen's long page: the field there, or else the first button. Nothing if the Tab key gets
 * there soon, or if it belongs to a screen within this one.
 */
export function findBelowPage(screen: HTMLElement) {
  const stops = [...screen.querySelectorAll<HTMLElement>(TAB_STOPS)].filter(isShown);
  const below = stops.slice(stops.findLastIndex((stop) => isOnPage(stop, screen)) + 1);
  const isFar = stops.length - below.length > NEAR;
  const element = below.find((stop) => stop.matches('input, textarea')) ?? below[0];
  const name = element && nameOf(element);
  const isOwn = element?.closest('[role="group"][tabindex="-1"]') === screen;
  return isFar && isOwn && name ? { element, name } : undefined;
}
