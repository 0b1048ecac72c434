/** A state is reached once at least `min.threshold` of a box has been on screen for `durationMS`. */
export type VisibilitySettings = Record<
  string,
  { min: { threshold: number }; max?: { threshold: number }; durationMS: number }
>;

export interface VisibilityWatch {
  /** Told the share of the box that is on screen, from 0 to 1, whenever it changes. */
  update: (share: number) => void;
  stop: () => void;
}

/** Reports each state once per key, for as long as the caller keeps `seen`. */
export function watchVisibility(
  settings: VisibilitySettings,
  key: string,
  seen: Set<string>,
  onTriggered: (states: string[]) => void,
): VisibilityWatch {
  const timers = new Map<string, ReturnType<typeof setTimeout>>();

  const cancel = (state: string) => {
    clearTimeout(timers.get(state));
    timers.delete(state);
  };

  const report = (state: string) => {
    timers.delete(state);
    const id = `${state} ${key}`;
    if (seen.has(id)) return;
    seen.add(id);
    onTriggered([state]);
  };

  return {
    update: (share) => {
      for (const [state, { min, durationMS }] of Object.entries(settings)) {
        // Threshold 0 still needs a pixel on screen.
        const isOnScreen = share > 0 && share >= min.threshold;
        if (!isOnScreen) cancel(state);
        else if (!timers.has(state) && !seen.has(`${state} ${key}`)) {
          timers.set(state, setTimeout(report, durationMS, state));
        }
      }
    },
    stop: () => {
      for (const state of [...timers.keys()]) cancel(state);
    },
  };
}
