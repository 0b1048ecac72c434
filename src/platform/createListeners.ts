/** Functions that want to hear of something. `add` answers how to stop hearing. */
export function createListeners<News extends unknown[] = []>() {
  const listeners = new Set<(...news: News) => void>();
  return {
    add: (listener: (...news: News) => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    tell: (...news: News) => {
      // Listeners are copied first: whoever is told may add or remove others.
      for (const listener of [...listeners]) listener(...news);
    },
  };
}
