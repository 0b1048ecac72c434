/** Ends of the price bar, left and right of its middle. */
const END = 90;
/** Position on the price bar beyond which the arrow covers the amount at its side. */
const NEAR_END = 70;

/** A typed or advised amount; "45 dollars" is 45. */
const read = (amount: string | undefined) => Number.parseFloat(amount || '0');

function placePrice(price: number, low: number, high: number) {
  if (price > high) return END;
  if (price < low) return -END;
  if (high === low) return 0;
  const position = Math.round(((price - low) / (high - low)) * 2 * END - END);
  // Price ranges without an end have no places.
  return Number.isNaN(position) ? 0 : position;
}

/** Where the seller's price lies among those of similar things, and which ends of the range can be read. */
export function readPriceRange(price: string, minPrice?: string, maxPrice?: string) {
  const position = placePrice(read(price), read(minPrice), read(maxPrice));
  return { position, showsMin: position >= -NEAR_END, showsMax: position <= NEAR_END };
}
