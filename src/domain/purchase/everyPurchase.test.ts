import sharp from 'sharp';
import { createClient } from '@/data/createClient';
import { installRealBackend } from '@/domain/testing/realBackend';
import {
  EvaluateJobPostDocument,
  ProcessJobPostSectionDocument,
  PurchaseJobPostDocument,
} from '@/graphql/generated/jobs';
import { CreateUpdateListingMutationDocument } from '@/graphql/generated/post-flow';
import { JobApplyMethod, type StartPurchaseInput } from '@/graphql/generated/schema';
import { PostServiceListingDocument } from '@/graphql/generated/services';
import { device } from '@/platform/device/deviceSource';
import { openAlert, pressAlertButton } from '@/platform/screen/alert.web';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { jobs } from '../../../backend/modules/jobs/jobs';
import { listings } from '../../../backend/modules/listings/listings';
import { promotionOf } from '../../../backend/modules/promotions/promotions';
import { orders } from '../../../backend/modules/purchases/orders';
import { approval, platformStore } from '../../../backend/modules/purchases/platformStore';
import { servicePosts } from '../../../backend/modules/services/servicePosts';
import { uploads } from '../../../backend/pictures/uploads';
import { payForPost } from './payForPost';
import { handInPurchases, purchase } from './purchase';

const connection = installRealBackend();
const { backend } = connection;
const client = createClient({ openScreen: async () => {}, onForbidden: () => {} });
const phone = jest.spyOn(device, 'uniqueId');

const DAY = 86_400_000;

interface Thing {
  /** Who wants it. */
  account: string;
  /** What its button does; true once people have what they wanted. */
  press: () => Promise<boolean>;
  /** How often they have got it. */
  count: (personId: number) => number;
  isFree?: boolean;
}

const buy = async (input: StartPurchaseInput) => (await purchase(client, input)) === 'bought';

const findLamp = () => {
  const lamp = listings(backend.world)
    .all()
    .find(({ title }) => title === 'Table lamp with linen shade');
  if (!lamp) throw new Error('Nobody sells the lamp.');
  return lamp;
};

/** Days of promotion that are left, or one for the place of a subscription. */
const countPromotions = () => {
  const { hasPlace, end = 0 } = promotionOf(findLamp(), backend.world);
  return hasPlace ? 1 : Math.ceil((end - backend.clock.now()) / DAY);
};

const countPlans = (personId: number) => orders(backend.world).bookedBy(personId).length;

let photo = { uuid: '' };

const postRing = (sku: string) => async () => {
  const variables = {
    listingInput: {
      postSessionId: 'ring',
      title: 'Silver ring',
      price: '120',
      categoryId: '4.4',
      zipcode: '62704',
      coverImageFullSize: photo,
    },
  };
  const mutation = CreateUpdateListingMutationDocument;
  const posted = await payForPost(
    () => client.mutate({ mutation, variables }),
    () => buy({ sku, categoryId: '4.4', postId: 'ring' }),
  );
  return posted !== undefined;
};

const countRings = (personId: number) =>
  listings(backend.world)
    .of(personId)
    .filter(({ title }) => title === 'Silver ring').length;

/** After a reload the app gives the job a new id. */
let jobId = 'job-1';

async function postJob() {
  const overviewSection = {
    applyMethod: JobApplyMethod.Email,
    applyValue: 'me@lindora.test',
    companyName: 'Torres Bikes',
    employmentType: 'PART_TIME',
    jobCategory: '22',
    jobDescription: 'You repair bikes. '.repeat(10),
    jobTitle: 'Bike mechanic',
    zipcode: '62704',
  };
  const ids = { jobId, analyticsId: 'try-1' };
  const formValues = { overviewSection, detailsSection: {} };
  await client.mutate({
    mutation: ProcessJobPostSectionDocument,
    variables: { input: { ...ids, formValues } },
  });
  const { data } = await client.query({
    query: EvaluateJobPostDocument,
    variables: { jobId },
    fetchPolicy: 'network-only',
  });
  const sku = data?.evaluateJobPost?.sku;
  if (sku && !(await buy({ sku, postId: jobId }))) return false;
  await client.mutate({ mutation: PurchaseJobPostDocument, variables: ids });
  return true;
}

async function postService() {
  const formValues = {
    businessName: 'Bulbs at Night',
    introduction: 'We plant bulbs while you sleep, and you find out in spring. '.repeat(3),
    categoryId: '109',
    location: '62711',
  };
  await client.mutate({ mutation: PostServiceListingDocument, variables: { input: { formValues } } });
  return true;
}

const things: Record<string, Thing> = {
  'the membership': {
    account: 'buyer',
    press: () => buy({ promoType: 'premium', subscriptionTerm: 'monthly' }),
    count: (personId) => (backend.world.people.get(personId).premium === 'member' ? 1 : 0),
  },
  'a day of promotion': {
    account: 'buyer',
    press: () => buy({ promoType: 'seller_ad_1d', listingId: findLamp().listingId }),
    count: countPromotions,
  },
  'a subscription that promotes': {
    account: 'buyer',
    press: () =>
      buy({
        promoType: 'subscription_vantaro',
        subscriptionTerm: 'yearly',
        listingId: findLamp().listingId,
      }),
    count: countPromotions,
  },
  'the fee for a post': { account: 'buyer', press: postRing('listing_post_single'), count: countRings },
  'a plan, for a post': { account: 'buyer', press: postRing('listing_posts_5_monthly'), count: countRings },
  'a plan for later posts': {
    account: 'buyer',
    press: () => buy({ sku: 'listing_posts_20_monthly', categoryId: '4.4' }),
    count: countPlans,
  },
  'a job': {
    account: 'buyer',
    press: postJob,
    count: (personId) => jobs(backend.world).of(personId).length,
  },
  'a service, which is free': {
    account: 'shop',
    press: postService,
    count: () =>
      [...servicePosts(backend.world).values()].filter(
        ({ businessName }) => businessName === 'Bulbs at Night',
      ).length,
    isFree: true,
  },
};

type Press = (answer?: 'Buy' | 'Cancel' | 'Fail') => Promise<boolean>;

const hasPaid = () => connection.arrived.includes('/platform-store/sell');

/** What comes between somebody and what they buy. After it they press again. */
const disturbances: Record<string, (press: Press, thing: Thing) => Promise<unknown>> = {
  'a double press': (press) => Promise.all([press(), press()]),
  'a lost answer': async (press, { isFree = false }) => {
    connection.losesAnswer = () => isFree || hasPaid();
    expect(await press()).toBe(false);
  },
  'a payment that is confirmed late': async (press, { isFree = false }) => {
    backend.world.choose(approval, approval.options[1] ?? '');
    expect(await press()).toBe(isFree);
    expect(await press()).toBe(isFree);
    backend.clock.advance({ minutes: 2 });
  },
  'the back key': (press) => press('Cancel'),
  'a reload just after the payment': async (press) => {
    connection.losesRequest = hasPaid;
    await press();
    jobId = 'job-2';
    connection.mend();
    await handInPurchases(client);
  },
  'a second phone': async (press) => {
    await press();
    phone.mockReturnValue('second');
  },
  'a payment that is refused': (press) => press('Fail'),
  'another account on the phone': async (press, { account, isFree = false }) => {
    connection.losesAnswer = () => isFree || hasPaid();
    await press();
    connection.mend();
    connection.signIn('member');
    await handInPurchases(client);
    expect(platformStore(backend.world).unfinished('first')).toEqual([]);
    connection.signIn(account);
  },
};

beforeEach(async () => {
  clearRecordedCalls();
  phone.mockReturnValue('first');
  jobId = 'job-1';
  const slot = uploads(backend.world).reserve(backend.world.people.named('buyer').id);
  const square = sharp({ create: { width: 8, height: 8, channels: 3, background: '#888' } });
  await uploads(backend.world).store(slot.uuid, slot.ticket, await square.jpeg().toBuffer());
  photo = { uuid: slot.uuid };
});

const cases = Object.entries(things).flatMap(([name, thing]) =>
  Object.entries(disturbances).map(([disturbance, disturb]) => [name, disturbance, thing, disturb] as const),
);

it.each(cases)('sells %s once, whatever happens: %s', async (_name, _disturbance, thing, disturb) => {
  connection.signIn(thing.account);
  const press: Press = async (answer = 'Buy') => {
    let isSettled = false;
    const outcome = thing
      .press()
      .catch(() => false)
      .finally(() => {
        isSettled = true;
      });
    while (!isSettled) {
      if (openAlert()) pressAlertButton(answer);
      await new Promise(setImmediate);
    }
    return outcome;
  };

  await disturb(press, thing);
  connection.mend();
  expect(await press()).toBe(true);
  // The page is still open, and somebody presses once more.
  expect(await press()).toBe(true);

  const ordered = new Map(
    recordedCalls('platformStore').map(({ details }) => {
      const { orderId: id, sku } = Object(details);
      return [id, { id, sku }];
    }),
  );
  const payments = [...ordered.values()].flatMap((order) => platformStore(backend.world).paymentsFor(order));
  expect(payments).toHaveLength(thing.isFree ? 0 : 1);
  expect(thing.count(backend.world.people.named(thing.account).id)).toBe(1);
});
