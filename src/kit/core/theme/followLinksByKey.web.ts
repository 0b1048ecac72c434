/** In a browser Enter presses no link that is a run of text. Links that are buttons keep the key to themselves. */
export function followLinksByKey(): () => void {
  const follow = ({ key, target }: KeyboardEvent) => {
    if (key === 'Enter' && target instanceof HTMLElement && target.matches('[role=link]:not(a)')) {
      target.click();
    }
  };
  document.addEventListener('keydown', follow);
  return () => document.removeEventListener('keydown', follow);
}
