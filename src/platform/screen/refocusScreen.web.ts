/** Marks the frame of a screen: `data-screen`. */
const MARK = 'screen';

export const hasNoFocus = () => document.activeElement === null || document.activeElement === document.body;

export const markScreen = (element: HTMLElement) => {
  element.dataset[MARK] = '';
};

/** Screen readers say the name of the focused element: the screen is named by its title. */
export function focusScreen(element: HTMLElement) {
  const title = element.querySelector('h1, [role=heading]')?.textContent;
  if (title) element.ariaLabel = title;
  element.focus({ preventScroll: true });
}

/** For when what had the focus has gone: gives it to the screen in sight, where the browser would begin with the page. */
export function refocusScreen() {
  const screens = [...(globalThis.document?.querySelectorAll<HTMLElement>(`[data-${MARK}]`) ?? [])];
  // The innermost comes last.
  const shown = screens.findLast((element) => !element.closest('[inert]'));
  if (shown && hasNoFocus()) focusScreen(shown);
}
