import { Alert } from '../alert';
import { Config } from '../buildConfig';
import { device } from '../deviceSource';
import { http } from '../http';
import { record } from './recorder';

/**
 * A payment that the store has taken, or will once it's approved. It hands the proof out again until it hears that the
 * order was booked.
 */
interface Sale {
  orderId: string;
  proof: string;
  status: 'paid' | 'pending';
}

interface Product {
  sku: string;
  /** Goes with the payment, so that it finds its order also when the app was closed in between. */
  orderId: string;
  /** The store's name of a special price. */
  offerId?: string | null;
}

type Outcome = Pick<Sale, 'status' | 'proof'> | { status: 'cancelled' };

const send = async (action: string, body: object): Promise<unknown> =>
  (
    await http.post(`${Config.LOCAL_BACKEND_URL}/platform-store/${action}`, {
      ...body,
      device: device.uniqueId(),
    })
  ).data;

/** The store's own sheet, which names what is bought and for how much. */
async function ask({ sku, offerId }: Product) {
  const offer = offerId ? `?offer=${offerId}` : '';
  const { data } = await http.get(`${Config.LOCAL_BACKEND_URL}/platform-store/products/${sku}${offer}`);
  const { title, terms } = Object(data);
  return new Promise<'buy' | 'cancel' | 'fail'>((resolve) => {
    Alert.alert(String(title), `${terms}\n\nThis stands for the store. Nothing is charged.`, [
      { text: 'Cancel', style: 'cancel', onPress: () => resolve('cancel') },
      { text: 'Fail', onPress: () => resolve('fail') },
      { text: 'Buy', onPress: () => resolve('buy') },
    ]);
  });
}

/** The platform's store. The local backend plays it; its package would stand in the place of this file. */
export const platformStore = {
  /** Rejects when the store couldn't take the payment. */
  async buy(product: Product): Promise<Outcome> {
    const { sku, orderId } = product;
    record('platformStore', 'buy', { sku, orderId });
    const choice = await ask(product);
    if (choice === 'cancel') return { status: 'cancelled' };
    if (choice === 'fail') throw new Error('The store couldn’t take the payment.');
    const { status, proof } = Object(await send('sell', { sku, orderId }));
    return { status: status === 'paid' ? status : 'pending', proof: String(proof) };
  },
  /** What this phone has paid for and the app hasn't finished. */
  async unfinished(): Promise<readonly Sale[]> {
    const sales = await send('unfinished', {});
    return Array.isArray(sales) ? sales : [];
  },
  async finish(proof: string): Promise<void> {
    await send('finish', { proof });
  },
};
