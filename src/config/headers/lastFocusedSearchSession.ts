let lastFocusedSearchSessionId: string | undefined;

/** The search that the person looked at last: requests name it, so that what follows is counted for it. */
export const getLastFocusedSearchSessionId = () => lastFocusedSearchSessionId;

export function setLastFocusedSearchSessionId(id: string) {
  lastFocusedSearchSessionId = id;
}

export function clearLastFocusedSearchSessionId() {
  lastFocusedSearchSessionId = undefined;
}
