import type { RequestContext } from '../../context';
import { refusal } from '../../errors';
import type { Answered } from '../../graphql/resolvers';
import type { World } from '../../world';
import { liesIn } from '../categories/categoryTree';
import { findOwnListing } from '../listings/findOwnListing';
import type { Listing } from '../listings/listing';
import { type Order, orders } from '../purchases/orders';
import { priceOf, type Sku } from '../purchases/products';

const SINGLE_POST = 'listing_post_single';

/** Watches and jewelry cost a fee. */
const PAID_CATEGORY = '4.4';
/** The category whose sellers are only told how many posts they have left. */
const COUNTED_CATEGORY = '5.2';
/** Boats: their sellers are asked to become a business first. */
const BUSINESS_CATEGORY = '5.4';

const single: Answered<'PurchaseOption'> = {
  title: { primary: 'Post', secondary: '1 item' },
  subtitle: 'One time',
  priceToDisplay: `$${priceOf(SINGLE_POST)}`,
  preferred: true,
  selected: true,
  productInfo: {
    type: 'LISTING_FEE_SINGLE',
    buttonText: 'Post 1 item',
    paymentDataAndroid: { sku: SINGLE_POST },
    paymentDataIos: { sku: SINGLE_POST },
  },
};

/** Posts that each plan holds in a month. */
const PLANS: Partial<Record<Sku, number>> = { listing_posts_5_monthly: 5, listing_posts_20_monthly: 20 };
const MONTH = 30 * 86_400_000;

const plan = (sku: Sku, decorator?: string): Answered<'PurchaseOption'> => {
  const posts = PLANS[sku] ?? 0;
  return {
    title: { primary: `${posts} posts`, secondary: 'a month' },
    subtitle: `$${(Number(priceOf(sku)) / posts).toFixed(2)} a post`,
    priceToDisplay: `$${priceOf(sku)}/mo`,
    decorator,
    preferred: posts === 5,
    selected: false,
    productInfo: {
      type: 'LISTING_SUBSCRIPTION',
      buttonText: 'Subscribe now',
      paymentDataAndroid: { sku },
      paymentDataIos: { sku },
    },
  };
};

const contact = (origin: string): Answered<'PurchaseOption'> => ({
  title: { primary: 'More than 20 posts', secondary: 'a month' },
  subtitle: 'Talk to our sales team',
  preferred: false,
  selected: false,
  productInfo: {
    type: 'CONTACT',
    link: { text: 'Contact Sales', href: `${origin}/support/contact-us/business` },
  },
});

const OPTIONS = [single, plan('listing_posts_5_monthly'), plan('listing_posts_20_monthly', 'Best value')];

/** Website page about accounts for businesses. */
const businessPage = (origin: string) => `${origin}/business`;

const upsell = (origin: string) => ({
  text: 'Subscribe & save',
  description: 'Get **20 posts** a month as a business',
  link: { text: 'Sign up', href: businessPage(origin) },
  iconName: 'BusinessBlueFilled',
});

export const costsFee = (categoryId: string) => liesIn(categoryId, PAID_CATEGORY);

/** One fee is enough for an item, also if it was in another category in between. */
export const isPaidFor = ({ wasPaidFor, categoryId }: Pick<Listing, 'wasPaidFor' | 'categoryId'>) =>
  wasPaidFor || costsFee(categoryId);

/** A plan’s months have thirty days each, from its purchase on. */
function postsLeft({ sku, booked = 0, posted = [] }: Order, now: number) {
  if (sku === SINGLE_POST) return 1 - posted.length;
  const begun = now - ((now - booked) % MONTH);
  return (PLANS[sku] ?? 0) - posted.filter((time) => time >= begun).length;
}

/** The oldest order that pays for one more post. */
export const findPayment = (sellerId: number, world: World) =>
  orders(world)
    .bookedBy(sellerId)
    .find((order) => postsLeft(order, world.clock.now()) > 0);

/** Refuses a post that nobody has paid for: a single fee pays for one, a plan for so many in each month. */
export function takePostFee(sellerId: number, categoryId: string, world: World) {
  if (!costsFee(categoryId)) return;
  const payment = findPayment(sellerId, world);
  if (!payment) {
    throw refusal({
      code: 'POST_FEE_DUE',
      title: 'Posting here costs a fee',
      message: 'Choose how to pay for your post, then try again.',
    });
  }
  payment.posted = [...(payment.posted ?? []), world.clock.now()];
}

interface Post {
  categoryId: string;
  listingId?: string | null;
  summary?: boolean | null;
}

export function evaluatePost(
  { categoryId, listingId, summary }: Post,
  context: RequestContext,
): Answered<'PurchaseEvaluation'> {
  const { origin } = context;
  const { id } = context.requireUser();
  if (liesIn(categoryId, COUNTED_CATEGORY)) {
    return {
      purchaseState: 'FREE_POSTS_LEFT',
      purchaseOptions: [],
      overview: {
        tag: { tagType: 'INFO', text: '2 free posts left', altText: '2 free posts left' },
        description: { text: 'You get three a month for motorcycles.', altText: 'You get three a month.' },
        upsell: summary ? upsell(origin) : null,
      },
    };
  }
  const listing = listingId ? findOwnListing(listingId, context) : undefined;
  const isPosted = listing && liesIn(listing.categoryId, categoryId);
  if (liesIn(categoryId, BUSINESS_CATEGORY) && !isPosted) {
    return {
      purchaseState: 'BUSINESS_ONLY',
      purchaseOptions: [{ ...contact(origin), preferred: true, selected: true }],
      overview: {
        forceUpsell: {
          title: 'Sell more boats as a business',
          description: 'A **business account** reaches more buyers.',
          link: { text: 'Get more posts', href: businessPage(origin) },
          valueProps: [
            { title: 'Post without limits', description: 'All your boats, all season' },
            { title: 'Be found', description: 'With your own page and opening hours' },
          ],
        },
      },
    };
  }
  if (summary) return { purchaseState: 'NONE', purchaseOptions: [], overview: null };
  const isPaid = (listing && isPaidFor(listing)) || findPayment(id, context.world) !== undefined;
  if (isPaid || !costsFee(categoryId)) return { purchaseState: 'NONE', purchaseOptions: [], overview: null };
  // A plan whose posts are used up still runs, and can't be bought a second time.
  const running = orders(context.world)
    .bookedBy(id)
    .flatMap(({ sku }) => (PLANS[sku] ? [sku] : []));
  const tag = running.length ? 'Your plan has no posts left this month' : 'Posting jewelry costs a fee';
  return {
    purchaseState: 'MANDATORY_POST_FEE',
    purchaseOptions: OPTIONS.filter(
      ({ productInfo }) => !running.some((sku) => sku === productInfo?.paymentDataAndroid?.sku),
    ),
    overview: {
      icon: 'Jewelry',
      tag: { tagType: 'INFO', text: tag, altText: 'Post your jewelry' },
      description: {
        text: 'It keeps out fakes.',
        altText: 'The fee keeps out fakes, so that buyers trust what they see.',
      },
      upsell: upsell(origin),
    },
  };
}

export const evaluatePaywall = (categoryId: string, origin: string): Answered<'PaywallEvaluation'> =>
  costsFee(categoryId)
    ? {
        hasInfoToDisplay: true,
        overview: {
          icon: 'Jewelry',
          tag: { text: 'Sell more jewelry' },
          description: { text: 'Choose how many items you want to post each month.' },
        },
        purchaseOptions: [...OPTIONS, contact(origin)],
      }
    : { hasInfoToDisplay: false };
