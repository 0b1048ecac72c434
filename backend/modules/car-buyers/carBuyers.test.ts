import {
  CAR_BUYER_PROFILE,
  NUDGE_CAR_BUYER_PROFILE,
  SAVE_AND_SEND_CAR_BUYER_PROFILE,
  SEND_EXISTING_CAR_BUYER_PROFILE,
} from '@/graphql/generated/car-buyer-profile';
import { GetChatDiscussionDocument } from '@/graphql/generated/chat';
import { TestBackend } from '../../testing/testBackend';
import { notifications } from '../inbox/notifications';
import { listings } from '../listings/listings';
import { blocks } from '../relations/relations';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const as = { as: 'buyer2' };
const carOf = (account: string) => {
  const [car] = listings(backend.world).of(backend.world.people.named(account).id);
  return car?.listingId ?? '';
};

it('tells the dealer alone how to reach a buyer', async () => {
  const listingId = carOf('dealer');
  const nothing = await backend.ask(SEND_EXISTING_CAR_BUYER_PROFILE, { listingId }, as);
  expect(nothing.errors).toHaveLength(1);

  const endless = { name: 'Ben '.repeat(1000), phoneNumber: '2175550102', email: '' };
  const refusal = await backend.ask(
    SAVE_AND_SEND_CAR_BUYER_PROFILE,
    { listingId, buyerProfile: endless },
    as,
  );
  expect(refusal.errors).toHaveLength(1);

  const buyerProfile = { name: 'Ben', phoneNumber: '2175550102', email: '' };
  await backend.ask(SAVE_AND_SEND_CAR_BUYER_PROFILE, { listingId, buyerProfile }, as);
  expect((await backend.ask(CAR_BUYER_PROFILE, {}, as)).data?.autoBuyerProfile).toMatchObject(buyerProfile);
  expect((await backend.ask(CAR_BUYER_PROFILE, {}, { as: 'buyer' })).data?.autoBuyerProfile).toBeNull();

  const { data } = await backend.ask(GetChatDiscussionDocument, { input: { listingId } }, { as: 'dealer' });
  expect(data?.chatDiscussion?.buyerProfile).toBeNull();
  const [latest] = data?.chatDiscussion?.discussion?.messages ?? [];
  expect(latest?.metadata?.systemMessageContext?.bodyText).toBe('Ben\n2175550102');

  const { people } = backend.world;
  blocks(backend.world).add(people.named('dealer').id, people.named('buyer2').id);
  const refused = await backend.ask(SEND_EXISTING_CAR_BUYER_PROFILE, { listingId }, as);
  expect(refused.errors).toHaveLength(1);
});

it('reminds the buyer', async () => {
  await backend.ask(NUDGE_CAR_BUYER_PROFILE, { listingId: carOf('dealer') }, as);
  const { id } = backend.world.people.named('buyer2');
  expect(notifications(backend.world).of(id).at(-1)?.text).toMatch(/^Dealers answer faster/);
});
