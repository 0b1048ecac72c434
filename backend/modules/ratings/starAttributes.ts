const PRAISE = ['Friendly', 'On time', 'As described', 'Communicative', 'Reliable', 'Fair prices'];
const COMPLAINTS = ['Late', 'Not as described', 'Hard to reach', 'Changed the price', 'Rude'];

/** What goes with each number of stars. Only praise is shown on a profile. */
export const STAR_ATTRIBUTES = [COMPLAINTS, COMPLAINTS, COMPLAINTS, PRAISE, PRAISE].map(
  (attributes, index) => ({ stars: index + 1, attributes }),
);

export const isPraise = (attribute: string) => PRAISE.includes(attribute);
