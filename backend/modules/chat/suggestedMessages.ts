import type { Listing } from '../listings/listing';

const ABOUT_ANYTHING = [
  'Hi, is this still available?',
  'When could I pick it up?',
  'Would you take a bit less?',
];
const ABOUT_CARS = [
  'Hi, is this still available?',
  'Could I take it for a drive?',
  'Is there a service history?',
];

/** First lines for buyers who would rather not type. */
export const suggestedMessages = ({ vehicle }: Listing) =>
  (vehicle ? ABOUT_CARS : ABOUT_ANYTHING).map((text, index) => ({ id: `first-line-${index + 1}`, text }));
