import { discussions } from './modules/chat/discussions';
import { events } from './modules/events/events';
import { listings } from './modules/listings/listings';
import { merchantOrders } from './modules/orders/merchantOrders';
import { sales } from './modules/orders/sales';
import { paymentMethods } from './modules/payments/paymentMethods';
import { TestBackend } from './testing/testBackend';

const backend = new TestBackend();
const { world } = backend;
const idOf = (account: string) => world.people.named(account).id;

const buyer = idOf('buyer');
function findId<Thing extends { id: string }>(things: readonly Thing[], isMeant: (thing: Thing) => boolean) {
  const thing = things.find(isMeant);
  if (!thing) throw new Error('The seeds have no such thing');
  return thing.id;
}

const sale = findId(
  sales(world).all(),
  ({ state, buyerId }) => state === 'BUYER_MADE_OFFER' && buyerId === buyer,
);
const received = findId(sales(world).all(), ({ delivered, refund }) => Boolean(delivered && !refund));
const order = findId(merchantOrders(world).all(), ({ delivered }) => delivered !== undefined);
const payment = sales(world).find(received)?.paymentId;
const card = paymentMethods(world).defaultOf(buyer)?.uuid;
const chat = discussions(world).of(buyer)[0];
const event = findId([...events(world).values()], ({ ownerId }) => ownerId === buyer);
const listing = listings(world).of(idOf('seller'))[0]?.listingId;
const place = 'name: "A", street1: "1 Elm St", city: "Peoria", state: "IL", zip: "61602"';

/** What belongs to others, asked for by somebody who has guessed its id. */
const questions: Record<string, string> = {
  'a receipt': `query { orderReceipt(data: { orderId: "${order}" }) { order { orderId } } }`,
  'a claim': `query { claimEligibility(data: { orderId: "${order}", lineItemId: "1" }) { claimReasons { key } } }`,
  'a payment': `query { paymentDetail(paymentId: "${payment}") { paymentInfo { uuid } } }`,
  'a return': `query { getReturnBuyerView(returnId: "${received}") { returnView } }`,
  'a return to its seller': `query { getReturnSellerView(returnId: "${received}") { returnView } }`,
  'a conversation': `query { chatDiscussion(input: { discussionId: "${chat?.id}" }) { discussion { id } } }`,
  'the form of an event': `query { localEventFormData(input: { eventId: "${event}" }) { event { id } } }`,
  'how a listing does': `query { itemPerformance(itemId: "${listing}") { __typename } }`,
  'who asks about a listing': `query { sellerDiscussionsPaged(data: { listingId: "${listing}" }) { discussions { id } } }`,
  'saved items': `query { savedListItems(savedListId: "quicksave-${buyer}", page: 1) { totalItemCount } }`,
  'an offer’s address': `mutation { updateShippingTransactionBuyerAddress(data: { transactionId: "${sale}", ${place} }) { transactionId } }`,
  'an offer’s price': `mutation { updateShippingTransactionOfferPrice(transactionId: "${sale}", offerPrice: 9) { transactionId } }`,
  'the end of an offer': `mutation { updateShippingTransactionBuyerCancelOffer(transactionId: "${sale}") { transactionId } }`,
  'the answer to an offer': `mutation { sellerAcceptShippingOffer(data: { transactionId: "${sale}", sellerPhoneNumber: "2175550105" }) }`,
  'the end of an inspection': `mutation { returnBuyerClose(returnId: "${received}") }`,
  'a card': `mutation { removePaymentMethod(paymentMethodUUID: "${card}") }`,
  'a message': `mutation { postMessage(data: { discussionId: "${chat?.id}", text: "Hi" }) }`,
  'a reaction': `mutation { setMessageReaction(messageId: "${chat?.messages[0]?.id}", reaction: "👍") { id } }`,
  'an event': `mutation { deleteLocalEventPost(input: { localEventId: "${event}" }) { success } }`,
  'the sale of a listing': `mutation { markListingSold(listingId: "${listing}") }`,
  'the promotion of a listing': `mutation { startPurchase(input: { sku: "seller_ad_1d", listingId: "${listing}" }) { orderId } }`,
  'a quick reply': 'mutation { deleteQuickReply(input: { replyId: "1" }) { replyId } }',
};

it.each(Object.entries(questions))('gives nobody else %s', async (_, query) => {
  const answer = await backend.send('POST', '/graphql', { query }, { as: 'member' });
  const { errors } = await answer.json();
  expect([403, 404, 'UNKNOWN_PAYMENT_METHOD']).toContain(errors?.[0]?.extensions?.code);
});
