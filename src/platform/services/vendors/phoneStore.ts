import {
  ErrorCode,
  fetchProducts,
  finishTransaction,
  getAvailablePurchases,
  getPendingTransactionsIOS,
  initConnection,
  type ProductOrSubscription,
  type Purchase,
  purchaseErrorListener,
  requestPurchase,
  restorePurchases,
  type SubscriptionOffer,
} from 'expo-iap';
import { OS } from '../../device/os';
import { linking } from '../../other-apps/linking';
import type { PlatformStore, StoreProduct } from '../platformStore';
import { startOnce } from '../startOnce';

/** How long a refusal may come after the empty answer that it explains. */
const REFUSAL_DELAY = 2000;

const SUBSCRIPTIONS =
  OS === 'ios'
    ? 'https://apps.apple.com/account/subscriptions'
    : 'https://play.google.com/store/account/subscriptions';

const connect = startOnce(async () => {
  if (!(await initConnection())) throw new Error('The store can’t be reached');
});

async function findProduct(sku: string): Promise<ProductOrSubscription | undefined> {
  const products: readonly ProductOrSubscription[] =
    (await fetchProducts({ skus: [sku], type: 'all' })) ?? [];
  return products.find(({ id }) => id === sku);
}

/** The order of a purchase; absent if it was begun in the store itself, which tells the server. */
function orderOf(purchase: Purchase): string | null | undefined {
  // Order ids are UUIDs to iPhones, which give them back in capitals.
  if ('appAccountToken' in purchase) return purchase.appAccountToken?.toLowerCase();
  return 'obfuscatedAccountIdAndroid' in purchase ? purchase.obfuscatedAccountIdAndroid : undefined;
}

const isSettled = (purchase: Purchase) =>
  'isAcknowledgedAndroid' in purchase && purchase.isAcknowledgedAndroid === true;

/** Purchases by their proof, as the store wants to have the whole purchase back. */
const purchases = new Map<string, Purchase>();

/** How a purchase stands, with the proof of it. */
function read(purchase: Purchase) {
  const { purchaseState, purchaseToken: proof } = purchase;
  if (!proof) return { status: 'pending' } as const;
  purchases.set(proof, purchase);
  return { status: purchaseState === 'purchased' ? 'paid' : 'pending', proof } as const;
}

/** Android answers a refused purchase with an empty list, and tells the reason beside it. */
function listenForRefusal() {
  let tell: (error: Error) => void = () => {};
  const refusal = new Promise<Error>((resolve) => {
    tell = resolve;
  });
  const { remove } = purchaseErrorListener(tell);
  const nothing = () => new Promise<undefined>((resolve) => setTimeout(resolve, REFUSAL_DELAY));
  return { find: () => Promise.race([refusal, nothing()]), remove };
}

const codeOf = (error: unknown): unknown => Object(error).code;

/** Where an iPhone only looks for purchases, the package names no reason but Apple's own text. */
const isCancelled = (error: unknown) =>
  codeOf(error) === ErrorCode.UserCancelled || /request cancell?ed/i.test(String(Object(error).message));

/** Android wants to hear which price is meant. Whoever can't have the special one sees the usual one in the sheet. */
function findOfferToken(offers: readonly SubscriptionOffer[], offerId?: string | null) {
  const usual = offers.find(({ id, basePlanIdAndroid }) => id === basePlanIdAndroid);
  return (offers.find(({ id }) => id === offerId) ?? usual)?.offerTokenAndroid;
}

function request(product: ProductOrSubscription, { sku, orderId, offerId }: StoreProduct) {
  const apple = { sku, appAccountToken: orderId };
  const google = { skus: [sku], obfuscatedAccountId: orderId };
  if (product.type === 'in-app') return requestPurchase({ type: 'in-app', request: { apple, google } });
  const offerToken = findOfferToken(product.subscriptionOffers ?? [], offerId);
  const subscriptionOffers = offerToken ? [{ sku, offerToken }] : undefined;
  return requestPurchase({ type: 'subs', request: { apple, google: { ...google, subscriptionOffers } } });
}

/** The App Store and Google Play. */
export const phoneStore: PlatformStore = {
  async buy(wanted) {
    const { sku, orderId } = wanted;
    await connect();
    const product = await findProduct(sku);
    if (!product) throw new Error(`The store doesn’t sell ${sku}`);

    const refusal = listenForRefusal();
    try {
      const answers = [await request(product, wanted)].flat().filter((answer) => answer != null);
      const purchase = answers.find((answer) => orderOf(answer) === orderId);
      if (purchase) return read(purchase);
      // Stores answer with the earlier payment where a product is held already.
      if (answers.length) return { status: 'owned' };
      const reason = await refusal.find();
      if (reason) throw reason;
      // The payment may have gone through: if so, it is among the unfinished ones the next time.
      return { status: 'pending' };
    } catch (error) {
      const code = codeOf(error);
      if (code === ErrorCode.UserCancelled) return { status: 'cancelled' };
      if (code === ErrorCode.AlreadyOwned) return { status: 'owned' };
      if (code === ErrorCode.DeferredPayment || code === ErrorCode.Pending) return { status: 'pending' };
      throw error;
    } finally {
      refusal.remove();
    }
  },

  async unfinished() {
    await connect();
    const open = OS === 'ios' ? await getPendingTransactionsIOS() : await getAvailablePurchases();
    return open.flatMap((purchase) => {
      const orderId = orderOf(purchase);
      const { status, proof } = read(purchase);
      return orderId && proof && !isSettled(purchase) ? [{ orderId, proof, status }] : [];
    });
  },

  async finish(proof) {
    const purchase = purchases.get(proof);
    if (!purchase) return;
    const product = await findProduct(purchase.productId);
    // The store no longer knows what has been taken out of it, while people keep the membership that they bought.
    const isSubscription = product ? product.type === 'subs' : purchase.isAutoRenewing;
    // Android sells a promotion once only, unless the one before has been used up.
    await finishTransaction({ purchase, isConsumable: !isSubscription });
    purchases.delete(proof);
  },

  async held() {
    await connect();
    try {
      await restorePurchases();
    } catch (error) {
      if (isCancelled(error)) return null;
      throw error;
    }
    return (await getAvailablePurchases()).flatMap((purchase) => {
      const { status, proof } = read(purchase);
      return status === 'paid' && proof ? [proof] : [];
    });
  },

  // An address, as it also opens for people who have to sign in to the store first.
  manageSubscriptions: () => linking.open(SUBSCRIPTIONS),
};
