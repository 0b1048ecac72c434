/** In a browser a drag by mouse ends in a click on what it began on. */
export function preventClick(): void {
  const stop = (event: Event) => event.stopPropagation();
  document.addEventListener('click', stop, true);
  const forget = () => setTimeout(() => document.removeEventListener('click', stop, true));
  document.addEventListener('pointerup', forget, { once: true, capture: true });
}
