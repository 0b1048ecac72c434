/** One ring for everything that the keyboard can reach; a press doesn't show it. Fields show their focus themselves. */
export function addFocusRing(color: string): void {
  const id = 'focus-ring';
  const style = document.getElementById(id) ?? document.createElement('style');
  style.id = id;
  style.textContent = `:focus-visible { outline: 2px solid ${color}; outline-offset: 2px }
    :is(input, textarea):focus-visible { outline: none }`;
  document.head.append(style);
}
