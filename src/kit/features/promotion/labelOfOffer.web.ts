/** Browsers know no value of a radio button, and the label hides the price that is seen. */
export const labelOfOffer = (label: string, description?: string) => ({
  'aria-label': description ? `${label}, ${description}` : label,
});
