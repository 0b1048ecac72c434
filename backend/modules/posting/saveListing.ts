import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import type { CategoryAttributeInput, ListingInputV2 } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { Refusal, refusal } from '../../errors';
import type { Person } from '../../people/person';
import { uploadedPicture } from '../../pictures/pictureAddress';
import { uploads } from '../../pictures/uploads';
import { type World, worldState } from '../../world';
import { findCategory } from '../categories/categoryTree';
import { findOwnListing } from '../listings/findOwnListing';
import type { Listing, Vehicle } from '../listings/listing';
import { listings } from '../listings/listings';
import { HIGHEST_PRICE } from '../listings/price';
import { findPosition, findZipcode } from '../location/geocoder';
import { costsFee, isPaidFor, takePostFee } from '../promotions/postFees';
import { canShip, priceOfParcel } from './shippingTerms';

type SellerContext = Pick<RequestContext, 'world' | 'requireUser' | 'requireOneOf'>;

const LONGEST_TITLE = 150;
const LONGEST_TEXT = 10_000;
const MOST_PHOTOS = 12;
const REFUSED_WORDS = /\b(firearm|fireworks)\b/i;

/** Listings by the posting that they came of: an answer that got lost must not leave two. */
const posted = worldState(() => new Map<string, number>(), 'posted');

/** Posts that lack nothing but their fee. */
const unpaid = worldState(() => new Map<string, ListingInputV2>(), 'unpaidPosts');

const sessionOf = (sellerId: number, postSessionId: string) => `${sellerId} ${postSessionId}`;

const refuse = (title: string, message: string) => refusal({ code: 'INVALID_LISTING', title, message });

/** Creates a listing of the caller, or changes one. */
export function saveListing(input: ListingInputV2, context: SellerContext): Listing {
  const { id: sellerId } = context.requireUser();
  const session = input.postSessionId && sessionOf(sellerId, input.postSessionId);
  const current = input.listingId ? findOwnListing(input.listingId, context) : findRepeated(input, context);
  if (input.listingId && current?.state === 'SOLD') {
    throw refuse('This has been sold', 'A sold item can’t be changed any more.');
  }
  const content = readContent(input, current, context);
  if (!current || !isPaidFor(current)) {
    if (session) unpaid(context.world).set(session, input);
    takePostFee(sellerId, content.categoryId, context.world);
    if (session) unpaid(context.world).delete(session);
  }
  if (current) return listings(context.world).change(current, content);
  const created = listings(context.world).create({
    ...content,
    sellerId,
    isGoodDeal: false,
    state: 'LISTED',
  });
  if (session) posted(context.world).set(session, created.id);
  return created;
}

/**
 * Finds what this posting has brought already. Whoever hasn't heard of it finds their draft again, and may write the next
 * item over it: that one has neither the title nor the cover of the first.
 */
function findRepeated({ postSessionId, title, coverImageFullSize }: ListingInputV2, context: SellerContext) {
  const { world, requireUser } = context;
  const id = posted(world).get(sessionOf(requireUser().id, postSessionId ?? ''));
  const listing = id === undefined ? undefined : listings(world).find(id);
  const hasSameCover = listing?.pictures[0] === uploadedPicture(coverImageFullSize?.uuid ?? '');
  return hasSameCover || listing?.title === title?.trim() ? listing : undefined;
}

/** Whether this post still waits for its fee. */
export const lacksFee = (postSessionId: string, sellerId: number, world: World) =>
  unpaid(world).has(sessionOf(sellerId, postSessionId));

/** Whoever has paid finds their post published, also if the app never comes back to send it again. */
export function publishPaidPost(postSessionId: string | null | undefined, seller: Person, world: World) {
  const input = postSessionId && unpaid(world).get(sessionOf(seller.id, postSessionId));
  if (!input) return;
  try {
    saveListing(input, { world, requireUser: () => seller, requireOneOf: () => seller });
  } catch (error) {
    // Paid posts can be refused, say if the listing has been deleted. The fee then counts for the next one.
    if (!(error instanceof Refusal)) throw error;
  }
}

function readContent(input: ListingInputV2, current: Listing | undefined, context: SellerContext) {
  const title = input.title?.trim() ?? '';
  const description = input.description?.trim() ?? '';
  const price = Number(input.price?.trim() || Number.NaN);
  const category = findCategory(input.categoryId ?? '');
  if (!title || title.length > LONGEST_TITLE || description.length > LONGEST_TEXT) {
    throw refuse('Check the title', 'The title is missing, or a text is too long.');
  }
  if (REFUSED_WORDS.test(`${title} ${description}`)) {
    throw refuse('This can’t be sold here', 'Our guidelines don’t allow items like this one.');
  }
  if (!(price >= 0)) throw refuse('Check the price', 'Please enter a price.');
  if (price > HIGHEST_PRICE) {
    throw refuse('Check the price', `The highest price is $${HIGHEST_PRICE.toLocaleString('en-US')}.`);
  }
  if (!category) throw refuse('Check the category', 'Please choose a category.');

  const attributes = input.categoryAttributes ?? [];
  const isVehicle = isCarsAndTrucks(category.id);
  return {
    title,
    description,
    price,
    isFirm: input.isFirmPrice ?? false,
    condition: input.condition ?? 'USED',
    categoryId: category.id,
    wasPaidFor: costsFee(category.id) || (current && isPaidFor(current)),
    facts: readFacts(attributes),
    vehicle: isVehicle ? readVehicle(attributes, current?.vehicle) : undefined,
    place: readPlace(input, current),
    ...readPictures(input, current, context),
    ...readShipping(input, category.id, current),
  };
}

const readFacts = (attributes: readonly CategoryAttributeInput[]) =>
  Object.fromEntries(
    attributes.flatMap(({ attributeName, attributeValue }) =>
      attributeValue.length ? [[attributeName, attributeValue] as const] : [],
    ),
  );

function readVehicle(attributes: readonly CategoryAttributeInput[], current?: Vehicle): Vehicle {
  const values = new Map(
    attributes.map(({ attributeName, attributeValue }) => [attributeName, attributeValue]),
  );
  const first = (name: string) => values.get(name)?.[0];
  const digits = (name: string) => Number(first(name)?.replaceAll(/\D/g, '') || 0);
  return {
    ...current,
    year: digits('year'),
    make: first('make') ?? '',
    model: first('model') ?? '',
    miles: digits('miles'),
    variantId: first('vinauditVehicleId'),
    color: first('color'),
    titleStatus: first('titleStatus'),
    vin: first('vin'),
    basics: current?.basics ?? [],
    features: values.get('options') ?? [],
  };
}

function readPlace({ latitude, longitude, zipcode }: ListingInputV2, current?: Listing) {
  const area = findZipcode(zipcode ?? '');
  // Apps send back the middle of a ZIP code that they were given. ZIP codes of one town share it, so it tells less.
  const isMiddle = latitude === area?.latitude && longitude === area?.longitude;
  const isExact = typeof latitude === 'number' && typeof longitude === 'number' && !isMiddle;
  const place = (isExact ? findPosition({ latitude, longitude }) : undefined) ?? area ?? current?.place;
  if (!place) throw refuse('Check the location', 'We couldn’t find this place.');
  return place;
}

function readPictures(input: ListingInputV2, current: Listing | undefined, context: SellerContext) {
  const { id } = context.requireUser();
  const kept = new Set([...(current?.pictures ?? []), current?.squarePicture]);
  const nameOf = (uuid: string) => {
    if (kept.has(uuid)) return uuid;
    uploads(context.world).use(uuid, id);
    return uploadedPicture(uuid);
  };
  const { coverImageFullSize: cover, coverImageSquare: square, additionalImages } = input;
  if (!cover) throw refuse('Add a photo', 'A listing needs at least one photo.');
  const others = (additionalImages ?? []).slice(0, MOST_PHOTOS - 1);
  // Square photos that were worked out from the cover have no picture of their own.
  const hasOwnSquare = square && square.uuid !== cover.uuid && !square.uuid.startsWith(`${cover.uuid}.`);
  return {
    pictures: [cover, ...others].map(({ uuid }) => nameOf(uuid)),
    squarePicture: hasOwnSquare ? nameOf(square.uuid) : undefined,
  };
}

function readShipping(input: ListingInputV2, categoryId: string, current?: Listing) {
  const { allowShipping, allowBuyNow } = canShip(categoryId);
  if (!input.shippingEnabled || !allowShipping) return { shippingPrice: undefined, parcel: undefined };
  const id = input.shippingParcelId ?? undefined;
  return {
    shippingPrice: (id === current?.parcel?.id ? current?.shippingPrice : undefined) ?? priceOfParcel(id),
    parcel: {
      id,
      isHazardous: input.isHazardousMaterial ?? false,
      isQrCodeRequested: input.isQrCodeRequested ?? false,
      buyItNow: allowBuyNow && (input.buyItNowEnabled ?? false),
    },
  };
}
