/** What a key presses although React Native's browser form leaves it out. Links that are buttons keep theirs. */
const pressed: Partial<Record<string, string>> = {
  Enter: '[role=link]:not(a)',
  ' ': '[role=switch], [role=checkbox], [role=radio], [role=tab], [role=menuitem]',
};

export function pressByKey(): () => void {
  const press = (event: KeyboardEvent) => {
    const { key, target } = event;
    const selector = pressed[key];
    if (!selector || !(target instanceof HTMLElement) || !target.matches(selector)) return;
    // The space bar would scroll the page.
    event.preventDefault();
    target.click();
  };
  document.addEventListener('keydown', press);
  return () => document.removeEventListener('keydown', press);
}
