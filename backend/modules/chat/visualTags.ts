import type { Person } from '../../people/person';
import type { Discussion } from './discussion';

const SERIOUS = 2;

/** Notes about a buyer, for dealers only. */
export function visualTagsFor({ seller, buyer, messages }: Discussion, reader: Person) {
  const isDealer = reader.kind === 'dealer' && seller.userId === reader.id;
  const questions = messages.filter(({ senderId }) => senderId === buyer.userId).length;
  return isDealer && questions >= SERIOUS
    ? [{ tag: 'high_intent_buyer', type: 'intent', displayText: 'Ready to buy' }]
    : [];
}
