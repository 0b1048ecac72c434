/** Phones have no arrow keys. */
export function useSideKeys(_step: (by: 1 | -1) => void) {}
