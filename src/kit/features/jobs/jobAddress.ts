export interface JobAddress {
  city?: string;
  state?: string;
  postalCode?: string;
}

/** "Springfield, IL 62704"; whatever isn't known is left out. */
export const describeJobAddress = ({ city, state, postalCode }: JobAddress = {}) =>
  [city, [state, postalCode].filter(Boolean).join(' ')].filter(Boolean).join(', ');
