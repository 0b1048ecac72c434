import { SAVE_AND_SEND_CAR_BUYER_PROFILE } from '@/graphql/generated/car-buyer-profile';
import { CreateQuickReplyDocument } from '@/graphql/generated/quick-replies';
import { RequestRentalAvailabilityDocument } from '@/graphql/generated/rentals';
import { CREATE_SAVED_LIST } from '@/graphql/generated/saved-lists';
import { RepostServiceListingDocument } from '@/graphql/generated/services';
import { discussions } from './modules/chat/discussions';
import { quickReplies } from './modules/chat/quickReplies';
import { listings } from './modules/listings/listings';
import { savedLists } from './modules/saves/savedLists';
import { stateOf } from './modules/services/servicePost';
import { servicePosts } from './modules/services/servicePosts';
import { TestBackend } from './testing/testBackend';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const idOf = (account: string) => backend.world.people.named(account).id;

interface Thing {
  send: () => Promise<{ errors?: object[] }>;
  count: () => number;
}

const buyerProfile = { name: 'Ben', phoneNumber: '2175550102', email: '' };
const expiredId =
  [...servicePosts(backend.world).values()].find((post) => stateOf(post, backend.world) === 'EXPIRED')?.id ??
  '';

const things: Record<string, Thing> = {
  'a saved list': {
    send: () => backend.ask(CREATE_SAVED_LIST, { name: 'Kitchen' }, { as: 'member' }),
    count: () => savedLists(backend.world).of(idOf('member')).length,
  },
  'a quick reply': {
    send: () =>
      backend.ask(
        CreateQuickReplyDocument,
        { input: { title: 'Price', message: 'It’s firm.' } },
        { as: 'shop' },
      ),
    count: () => quickReplies(backend.world).of(idOf('shop')).length,
  },
  'a buyer’s contact details': {
    send: () =>
      backend.ask(
        SAVE_AND_SEND_CAR_BUYER_PROFILE,
        { listingId: listings(backend.world).of(idOf('dealer'))[0]?.listingId, buyerProfile },
        { as: 'buyer2' },
      ),
    count: () =>
      discussions(backend.world)
        .of(idOf('dealer'))
        .flatMap(({ messages }) => messages).length,
  },
  'a request to a leasing agent': {
    send: () =>
      backend.ask(RequestRentalAvailabilityDocument, {
        input: {
          unitId: 'lakeview-terrace-206',
          firstName: 'Ben',
          lastName: 'Carter',
          email: 'ben@lindora.test',
        },
      }),
    count: () => backend.world.outbox.list().length,
  },
  'a service that had expired': {
    send: () =>
      backend.ask(
        RepostServiceListingDocument,
        { input: { servicePostId: expiredId, analyticsId: 'try-1' } },
        { as: 'shop' },
      ),
    count: () =>
      [...servicePosts(backend.world).values()].filter((post) => stateOf(post, backend.world) === 'ACTIVE')
        .length,
  },
};

it.each(Object.entries(things))('counts %s once that is sent again', async (_, thing) => {
  const before = thing.count();
  expect((await thing.send()).errors).toBeUndefined();
  expect((await thing.send()).errors).toBeUndefined();
  expect(thing.count()).toBe(before + 1);
});
