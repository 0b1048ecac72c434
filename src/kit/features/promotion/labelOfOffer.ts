/** How an offer is read out. Phones say the value, such as the price, after the label. */
export const labelOfOffer = (label: string, description?: string) => ({
  'aria-label': label,
  'aria-valuetext': description,
});
