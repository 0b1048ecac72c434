/** Runs `action` at once: on phones a press on something else leaves the keyboard and the focus with the field. */
export const afterPress = (action: () => void): void => action();
