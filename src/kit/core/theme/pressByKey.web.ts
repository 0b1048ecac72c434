/** Elements that Enter or the space bar presses, though React Native's browser form leaves them out. */
const pressed: Partial<Record<string, string>> = {
  Enter: '[role=link]:not(a)',
  ' ': '[role=switch], [role=checkbox], [role=radio], [role=tab], [role=menuitem]',
};

const steps: Partial<Record<string, 1 | -1>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** Leads from one radio of a group to the next, round the ends, and chooses it where nothing else follows from that. */
function leaveRadio(radio: HTMLElement, step: 1 | -1) {
  const group = radio.closest<HTMLElement>('[role=radiogroup]');
  const radios = [...(group?.querySelectorAll<HTMLElement>('[role=radio]:not([aria-disabled=true])') ?? [])];
  const next = radios.at((radios.indexOf(radio) + step) % radios.length);
  next?.focus();
  if (group?.dataset.choosesByArrow) next?.click();
}

export function pressByKey(): () => void {
  const press = (event: KeyboardEvent) => {
    const { key, target } = event;
    if (!(target instanceof HTMLElement)) return;
    const selector = pressed[key];
    // With another key the arrows belong to the browser: they lead back, for one.
    const step = event.altKey || event.ctrlKey || event.metaKey ? undefined : steps[key];
    if (selector && target.matches(selector)) target.click();
    else if (step && target.matches('[role=radiogroup] [role=radio]')) leaveRadio(target, step);
    else return;
    // Keeps the page from scrolling.
    event.preventDefault();
  };
  document.addEventListener('keydown', press);
  return () => document.removeEventListener('keydown', press);
}
