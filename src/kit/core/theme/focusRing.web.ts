/** One ring for everything that the keyboard can reach; a press doesn't show it. */
export function addFocusRing(color: string): void {
  const id = 'focus-ring';
  const style = document.getElementById(id) ?? document.createElement('style');
  style.id = id;
  style.textContent = `:focus-visible:not(input, textarea) { outline: 2px solid ${color}; outline-offset: 2px }`;
  document.head.append(style);
}
