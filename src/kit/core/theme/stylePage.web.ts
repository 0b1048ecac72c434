import type { Theme } from './theme';

/**
 * Gives the browser's own parts the theme's colours: page, scroll bars, alerts, and one ring for all that
 * the keyboard reaches. A press doesn't show the ring, and fields show their focus themselves.
 */
export function stylePage({ palette: { type, text, background } }: Theme): void {
  const id = 'theme';
  const style = document.getElementById(id) ?? document.createElement('style');
  style.id = id;
  style.textContent = `:root { color-scheme: ${type}; --ld-alert-accent: ${text.link};
      --ld-alert-danger: ${text.error}; --ld-alert-text: ${text.primary}; --ld-alert-ground: ${background.paper} }
    body { background: ${background.default} }
    :focus-visible { outline: 2px solid ${text.link} }
    :where(:focus-visible) { outline-offset: 2px }
    :is(input, textarea):focus-visible { outline: none }
    /* High contrast takes all fills away, and with them what they say. */
    @media (forced-colors: active) {
      [role=switch] > :last-child, :has(> * > [role=slider]) { forced-color-adjust: none }
      :is([aria-checked=true]:not([role=switch]), [aria-selected=true], [aria-pressed=true]) {
        outline: 2px solid Highlight; outline-offset: -2px }
    }`;
  document.head.append(style);
}
