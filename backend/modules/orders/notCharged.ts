/** For items that are gone by the last press: in a wallet's sheet the buyer has agreed to pay already. */
export const NOT_CHARGED = 'The seller no longer offers this item. You haven’t been charged.';

export const PRICE_CHANGED = {
  code: 'PRICE_CHANGED',
  title: 'The price has changed',
  message: 'You haven’t been charged. Open the item again to see what it costs now.',
};
