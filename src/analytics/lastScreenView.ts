type ScreenView = { screenName?: string; screenRoute?: string };

let last: ScreenView = {};

/** The screen that the person saw last, or sees now; empty before the first one. */
export const getLastScreenView = (): ScreenView => last;

export const setLastScreenView = (view: ScreenView): void => {
  last = view;
};
