import { Config } from '../../bundle/buildConfig';
import { device } from '../../device/deviceSource';
import { HttpError, http } from '../../network/http';
import { Alert } from '../../screen/alert';
import type { PlatformStore, StoreProduct } from '../platformStore';
import { record } from '../recorder';

/** Lost connections are marked as such, like those to our own server, so that people read what is wrong. */
function failAsRequest(error: object): never {
  throw error instanceof HttpError ? error : Object.assign(error, { errorType: 'connection' });
}

async function send(action: string, body: object): Promise<unknown> {
  const address = `${Config.LOCAL_BACKEND_URL}/platform-store/${action}`;
  return (await http.post(address, { ...body, device: device.uniqueId() }).catch(failAsRequest)).data;
}

/** The store's own sheet, which names what is bought and for how much. */
async function ask({ sku, offerId }: StoreProduct) {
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

/** The local backend plays the store. */
export const playedStore: PlatformStore = {
  async buy(product) {
    const { sku, orderId } = product;
    record('platformStore', 'buy', { sku, orderId });
    const choice = await ask(product);
    if (choice === 'cancel') return { status: 'cancelled' };
    if (choice === 'fail') throw new Error('The store couldn’t take the payment.');
    const { status, proof } = Object(await send('sell', { sku, orderId }));
    return { status: status === 'paid' ? status : 'pending', proof: String(proof) };
  },
  async unfinished() {
    const sales = await send('unfinished', {});
    return Array.isArray(sales) ? sales : [];
  },
  async finish(proof) {
    await send('finish', { proof });
  },
  async held() {
    const proofs = await send('held', {});
    return Array.isArray(proofs) ? proofs : [];
  },
  async manageSubscriptions() {
    record('platformStore', 'manageSubscriptions');
    Alert.alert('Subscriptions', 'The store would list them here, to change or to cancel.');
  },
};
