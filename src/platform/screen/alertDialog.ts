import type { AlertButton, AlertOptions } from './alert';
import { leavingButton } from './leavingButton';

export interface AlertContent {
  title: string;
  message: string | undefined;
  buttons: readonly AlertButton[];
  options: AlertOptions;
}

/** The page can give the dialog other colours through the variables. */
const styles = `
.ld-alert { --accent: var(--ld-alert-accent, #00734f); --danger: var(--ld-alert-danger, #c9252d);
  box-sizing: border-box; width: min(312px, calc(100vw - 48px)); max-height: 80vh; overflow: auto;
  padding: 24px; border: 0; border-radius: 16px; background: var(--ld-alert-ground, #fff); color: var(--ld-alert-text, #1b2226);
  font: 400 16px/1.5 Lato, "Lato fallback", sans-serif; box-shadow: 0 12px 40px rgb(0 0 0 / 30%) }
.ld-alert::backdrop { background: rgb(10 20 22 / 60%) }
.ld-alert h2 { margin: 0; font-size: 20px; font-weight: 700; line-height: 1.4 }
.ld-alert p { margin: 12px 0 0; white-space: pre-wrap; overflow-wrap: anywhere }
.ld-alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 20px }
.ld-alert button { min-height: 44px; padding: 0 12px; border: 0; border-radius: 8px; background: none;
  color: var(--accent); font: inherit; font-weight: 700; cursor: pointer }
.ld-alert button[data-style=destructive] { color: var(--danger) }`;

const element = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
) => Object.assign(document.createElement(tag), properties);

const addStylesOnce = () => {
  if (document.getElementById('ld-alert-styles')) return;
  document.head.append(element('style', { id: 'ld-alert-styles', textContent: styles }));
};

/** Draws an alert over everything else on the page and hands back the pressed button, or nothing when left. */
export const showAlertDialog = (
  { title, message, buttons, options }: AlertContent,
  onClose: (answer?: AlertButton) => void,
): void => {
  addStylesOnce();
  const dialog = element('dialog', { className: 'ld-alert' });
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-labelledby', 'ld-alert-title');

  const finish = (answer?: AlertButton) => {
    // `close` gives the focus back to where it was.
    dialog.close();
    dialog.remove();
    onClose(answer);
  };
  const leave = () => {
    const leaving = leavingButton(buttons);
    if (leaving || options.cancelable) finish(leaving);
  };

  const row = element('div', {});
  for (const button of buttons) {
    const control = element('button', { type: 'button', textContent: button.text });
    control.dataset.style = button.style ?? 'default';
    control.addEventListener('click', () => finish(button));
    row.append(control);
  }
  dialog.append(element('h2', { id: 'ld-alert-title', textContent: title }));
  if (message) {
    dialog.append(element('p', { id: 'ld-alert-message', textContent: message }));
    dialog.setAttribute('aria-describedby', 'ld-alert-message');
  }
  dialog.append(row);
  dialog.addEventListener('keydown', (event) => {
    if (event.key !== 'Escape') return;
    // The back key belongs to the alert as long as it is open, not to the screen below it.
    event.preventDefault();
    event.stopPropagation();
    leave();
  });
  // A phone's browser has a back gesture instead of the key.
  dialog.addEventListener('cancel', (event) => {
    event.preventDefault();
    leave();
  });
  document.body.append(dialog);
  dialog.showModal();
};
