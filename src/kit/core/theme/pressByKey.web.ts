/** Elements that Enter or the space bar presses, though React Native's browser form leaves them out. */
const pressed: Partial<Record<string, string>> = {
  Enter: '[role=link]:not(a)',
  ' ': '[role=switch], [role=checkbox], [role=radio], [role=tab], [role=menuitem]',
};

export function pressByKey(): () => void {
  const press = (event: KeyboardEvent) => {
    const { key, target } = event;
    const selector = pressed[key];
    if (!selector || !(target instanceof HTMLElement) || !target.matches(selector)) return;
    // Keeps the space bar from scrolling the page.
    event.preventDefault();
    target.click();
  };
  document.addEventListener('keydown', press);
  return () => document.removeEventListener('keydown', press);
}
