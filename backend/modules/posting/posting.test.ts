import sharp from 'sharp';
import { GET_AUTO_CATEGORIZATION } from '@/graphql/generated/auto-categorization';
import { GetItemDetailDataByListingIdDocument } from '@/graphql/generated/item-detail';
import { GET_LISTING_FOR_EDIT } from '@/graphql/generated/listing-for-edit';
import { EVALUATE_PURCHASE_POST } from '@/graphql/generated/paid-posting';
import { GeneratePhotoUuidsDocument } from '@/graphql/generated/photos';
import {
  GetProductListingPriceRecommendationDocument,
  GetProductListingTitleAndDescriptionRecommendationDocument,
} from '@/graphql/generated/post-advice';
import { CreateUpdateListingMutationDocument, GetShippabilityDocument } from '@/graphql/generated/post-flow';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import type { ListingInputV2 } from '@/graphql/generated/schema';
import { drawPicture } from '../../pictures/drawPicture';
import { readPictureName } from '../../pictures/pictureName';
import { TestBackend } from '../../testing/testBackend';
import { liesIn } from '../categories/categoryTree';
import { listings } from '../listings/listings';
import { platformStore } from '../purchases/platformStore';
import { photoAdvice } from './adviseOnPhoto';

const backend = new TestBackend();

async function uploadPhotos(numberOfPhotos: number, as: string) {
  const { data } = await backend.ask(GeneratePhotoUuidsDocument, { numberOfPhotos }, { as });
  const photo = await sharp({ create: { width: 6, height: 8, channels: 3, background: '#888' } })
    .jpeg()
    .toBuffer();
  const slots = data?.generateS3PhotoUuids ?? [];
  for (const { location } of slots) await backend.send('PUT', location, new Uint8Array(photo));
  return slots.map(({ uuid }) => ({ uuid }));
}

const PAID_CATEGORY = '4.4';

const lamp: ListingInputV2 = {
  postSessionId: 'first',
  title: 'Brass reading lamp',
  price: '25.50',
  categoryId: '3.2',
  zipcode: '60201',
  shippingEnabled: true,
  shippingParcelId: 'small',
};

const save = (listingInput: ListingInputV2, as = 'buyer') =>
  backend.ask(CreateUpdateListingMutationDocument, { listingInput }, { as });

test('posts once, however often the request comes, and lets only its seller change it', async () => {
  const [coverImageFullSize, coverImageSquare, other] = await uploadPhotos(3, 'buyer');
  const input = { ...lamp, coverImageFullSize, coverImageSquare, additionalImages: other ? [other] : [] };
  const first = (await save(input)).data?.createOrUpdateListingV2;
  const again = (await save(input)).data?.createOrUpdateListingV2;
  expect(first).toMatchObject({ title: lamp.title, fulfillmentDetails: { shippingEnabled: true } });
  expect(again?.listingId).toBe(first?.listingId);

  const edit = { ...input, listingId: first?.listingId, postSessionId: 'second', price: '20' };
  expect((await save(edit, 'buyer2')).errors).toBeDefined();
  expect((await save(edit)).data?.createOrUpdateListingV2?.price).toBe('20');

  const { data } = await backend.ask(GET_LISTING_FOR_EDIT, { listingId: first?.listingId }, { as: 'buyer' });
  const photos = data?.listing?.photos;
  // Photos are shown and edited whole, also those taken with the phone upright.
  expect(photos).toMatchObject([
    { mainImage: true, detailFull: { url: expect.stringMatching(/w=6&h=8$/), width: 6, height: 8 } },
    { mainImage: false },
  ]);
  expect(photos?.[0]?.detailSquare?.uuid).not.toBe(photos?.[0]?.uuid);

  // As the app sends back what it was given.
  const kept = { uuid: photos?.[0]?.uuid ?? '' };
  const unchanged = await save({
    ...edit,
    coverImageFullSize: kept,
    coverImageSquare: { uuid: photos?.[0]?.detailSquare?.uuid ?? '' },
    additionalImages: [],
  });
  expect(unchanged.errors).toBeUndefined();

  const posted = listings(backend.world).find(first?.listingId ?? '');
  if (posted) listings(backend.world).change(posted, { state: 'SOLD' });
  expect((await save(edit)).errors).toBeDefined();
  expect((await save(input)).data?.createOrUpdateListingV2?.listingId).toBe(first?.listingId);
});

test('keeps what was posted when the next item is written over its draft', async () => {
  const [first, second] = await uploadPhotos(2, 'buyer');
  const post = async (changes: ListingInputV2) =>
    (await save({ ...lamp, postSessionId: 'left over', ...changes })).data?.createOrUpdateListingV2
      ?.listingId;
  const listingId = await post({ coverImageFullSize: first });
  expect(await post({ coverImageFullSize: first, title: 'Brass lamp' })).toBe(listingId);
  expect(await post({ coverImageFullSize: second, title: 'Brass lamp' })).toBe(listingId);
  expect(await post({ coverImageFullSize: first, title: 'Tin drum' })).not.toBe(listingId);
});

async function orderFee(postId: string) {
  const input = { sku: 'listing_post_single', categoryId: PAID_CATEGORY, postId };
  return (await backend.ask(StartPurchaseDocument, { input }, { as: 'buyer' })).data?.startPurchase;
}

async function payFee(postId: string) {
  const { orderId = '', sku = '' } = (await orderFee(postId)) ?? {};
  const { proof } = platformStore(backend.world).sell('phone', orderId, sku);
  await backend.ask(CompletePurchaseDocument, { orderId, proof }, { as: 'buyer' });
}

test('takes a fee for each item, also for two in one draft', async () => {
  const [first, second] = await uploadPhotos(2, 'buyer');
  const postSessionId = 'jewelry';
  const ring = {
    ...lamp,
    postSessionId,
    categoryId: PAID_CATEGORY,
    title: 'Ring',
    coverImageFullSize: first,
  };
  await save(ring);
  await payFee(postSessionId);
  expect((await save(ring)).errors).toBeUndefined();
  expect(await orderFee(postSessionId)).toMatchObject({ state: 'PAID' });
  const listingId = (await save(ring)).data?.createOrUpdateListingV2?.listingId;
  // Whoever moves it away by mistake and back again has paid already.
  expect((await save({ ...ring, listingId, categoryId: lamp.categoryId })).errors).toBeUndefined();
  const question = { categoryId: PAID_CATEGORY, listingId };
  const { data } = await backend.ask(EVALUATE_PURCHASE_POST, question, { as: 'buyer' });
  expect(data?.evaluatePurchasePost?.purchaseState).toBe('NONE');
  expect((await save({ ...ring, listingId })).errors).toBeUndefined();

  const watch = await save({ ...ring, title: 'Watch', coverImageFullSize: second });
  expect(watch.errors).toMatchObject([{ extensions: { code: 'POST_FEE_DUE' } }]);
  expect(await orderFee(postSessionId)).toMatchObject({ state: 'OPEN' });
});

test('lets nobody but its seller change a listing, whatever photo they have, and asks no second fee of them', async () => {
  const ring = listings(backend.world)
    .of(backend.world.people.named('seller').id)
    .find(({ categoryId }) => liesIn(categoryId, PAID_CATEGORY));
  const change = async (as: string, listingId = ring?.listingId) => {
    const [coverImageFullSize] = await uploadPhotos(1, as);
    const answer = await save(
      { ...lamp, postSessionId: as, categoryId: PAID_CATEGORY, coverImageFullSize, listingId },
      as,
    );
    return answer.errors?.[0]?.extensions?.code;
  };
  expect(await change('buyer')).toBe(403);
  expect(await change('seller')).toBeUndefined();
  expect(await change('seller', '')).toBe('POST_FEE_DUE');
});

test('asks for the fee once a free post moves to where one is due, and publishes what was paid for by itself', async () => {
  const [coverImageFullSize] = await uploadPhotos(1, 'buyer');
  const ring = { ...lamp, postSessionId: 'ring', coverImageFullSize };
  const { listingId } = (await save(ring)).data?.createOrUpdateListingV2 ?? {};
  const inPaidCategory = { ...ring, title: 'Silver ring', categoryId: PAID_CATEGORY };
  const codeOf = async (input: ListingInputV2) => (await save(input)).errors?.[0]?.extensions?.code;
  expect(await codeOf({ ...inPaidCategory, listingId })).toBe('POST_FEE_DUE');

  const postSessionId = 'second ring';
  expect(await codeOf({ ...inPaidCategory, postSessionId })).toBe('POST_FEE_DUE');
  await payFee(postSessionId);
  const { id } = backend.world.people.named('buyer');
  expect(listings(backend.world).of(id)).toContainEqual(expect.objectContaining({ title: 'Silver ring' }));
});

test('leaves the price of the way alone as long as the parcel is the same', async () => {
  const { id } = backend.world.people.named('buyer2');
  const given = listings(backend.world)
    .of(id)
    .find(({ shippingPrice }) => shippingPrice);
  const { listingId = '', shippingPrice } = given ?? {};
  const { data } = await backend.ask(GET_LISTING_FOR_EDIT, { listingId }, { as: 'buyer2' });
  const [coverImageFullSize] = await uploadPhotos(1, 'buyer2');
  const shippingParcelId = data?.listing?.fulfillmentDetails?.shippingParcelId;
  const edit = { ...lamp, listingId, coverImageFullSize, shippingParcelId };
  await save(edit, 'buyer2');
  const priceOfWay = () => listings(backend.world).find(listingId)?.shippingPrice;
  expect(priceOfWay()).toBe(shippingPrice);
  await save({ ...edit, shippingParcelId: 'ground' }, 'buyer2');
  expect(priceOfWay()).toBe(20);
});

test('leaves an item where it is when something else is changed', async () => {
  const [coverImageFullSize] = await uploadPhotos(1, 'buyer');
  const input = { ...lamp, postSessionId: 'Chicago', zipcode: '60614', coverImageFullSize };
  const { listingId } = (await save(input)).data?.createOrUpdateListingV2 ?? {};
  const placeOf = async () =>
    (await backend.ask(GET_LISTING_FOR_EDIT, { listingId }, { as: 'buyer' })).data?.listing?.locationDetails;
  const place = await placeOf();
  const [latitude, longitude] = [Number(place?.latitude), Number(place?.longitude)];
  await save({ ...input, listingId, title: 'Brass lamp', latitude, longitude });
  expect(await placeOf()).toMatchObject({ ...place, zipcode: '60614' });
});

test('takes neither other people’s photos nor what may not be sold', async () => {
  const [stolen] = await uploadPhotos(1, 'seller');
  const [own] = await uploadPhotos(1, 'buyer');
  const refused = [
    { ...lamp, coverImageFullSize: stolen },
    { ...lamp, coverImageFullSize: own, title: 'Box of fireworks' },
    { ...lamp, coverImageFullSize: own, price: '-1' },
    { ...lamp, coverImageFullSize: own, price: ' ' },
    lamp,
  ];
  for (const input of refused) {
    expect((await save({ ...input, postSessionId: 'refused' })).errors).toHaveLength(1);
  }
});

test('knows from the title what kind of thing it is, and nothing of what is like no other', async () => {
  const ask = async (title: string) =>
    (await backend.ask(GET_AUTO_CATEGORIZATION, { title, postSessionId: 's' })).data?.autoCategorizeListing;
  expect(await ask('Table lamp')).toMatchObject({ action: 'SUGGEST_AND_SELECT', categoryId: '3.2' });
  expect(await ask('Acoustic guitar')).toMatchObject({ categoryId: '9.1' });
  expect(await ask('Xyzzy of the')).toBeNull();
});

test('names what a seller has told as they saw it, and gives it back to them for changes', async () => {
  const [coverImageFullSize] = await uploadPhotos(1, 'buyer');
  const categoryAttributes = [{ attributeName: 'color', attributeValue: ['Red'] }];
  const posted = await save({ ...lamp, postSessionId: 'red', coverImageFullSize, categoryAttributes });
  const listingId = posted.data?.createOrUpdateListingV2?.listingId ?? '';
  const variables = { listingId, isLoggedIn: false };
  const page = await backend.ask(GetItemDetailDataByListingIdDocument, variables);
  expect(page.data?.listing?.listingCategory?.categoryAttributeMap).toEqual([
    expect.objectContaining({ attributeUILabel: 'Color', attributeValue: ['Red'] }),
  ]);

  const seller = backend.world.people.named('code');
  const truck = listings(backend.world)
    .of(seller.id)
    .find(({ vehicle }) => vehicle);
  const opened = await backend.ask(GET_LISTING_FOR_EDIT, { listingId: truck?.listingId }, { as: 'code' });
  expect(opened.data?.listing?.listingCategory?.categoryAttributeMap).toEqual(
    expect.arrayContaining([expect.objectContaining({ attributeName: 'year', attributeValue: ['2008'] })]),
  );
});

test('says why a car can’t be shipped', async () => {
  const variables = { title: 'x', latitude: '', longitude: '', zipcode: '60201', postSessionId: 's' };
  const ask = async (categoryId: string) =>
    (await backend.ask(GetShippabilityDocument, { ...variables, categoryId })).data?.shippability;
  expect(await ask('3.2')).toMatchObject({ allowShipping: true, shippingDisabledReason: null });
  expect(await ask('5.1')).toMatchObject({
    allowShipping: false,
    shippingDisabledReason: { title: expect.any(String), body: expect.any(String) },
  });
});

test('knows a thing by its photo, and what others ask for such things', async () => {
  const seeds = listings(backend.world).all();
  const sofa = seeds.find(({ categoryId }) => liesIn(categoryId, '2.1'));
  const scene = readPictureName(sofa?.pictures[0] ?? '');
  if (!scene) throw new Error('No picture');
  const photo = await sharp(await drawPicture(scene, { width: 300, height: 300 }))
    .png()
    .toBuffer();
  const input = { imageBase64: `data:image/png;base64,${photo.toString('base64')}`, postSessionId: 's' };
  const recognize = async () =>
    (
      await backend.ask(
        GetProductListingTitleAndDescriptionRecommendationDocument,
        { input },
        { as: 'buyer' },
      )
    ).data?.productListingTitleAndDescriptionRecommendation;
  expect(await recognize()).toMatchObject({
    recommendedTitle: sofa?.title,
    recommendedCategory: { categoryId: sofa?.categoryId },
    prohibited: null,
  });
  backend.world.choose(photoAdvice, 'Something that may not be sold');
  expect(await recognize()).toMatchObject({
    recommendedTitle: null,
    prohibited: { title: expect.any(String) },
  });

  const ask = async (categoryId: string) => {
    const question = { input: { categoryId, postSessionId: 's' } };
    const answer = await backend.ask(GetProductListingPriceRecommendationDocument, question, { as: 'buyer' });
    return answer.data?.productListingPriceRecommendation;
  };
  const { recommendedPriceMin: low, recommendedPrice, recommendedPriceMax: high } = (await ask('2.1')) ?? {};
  expect(Number(low)).toBeLessThanOrEqual(Number(recommendedPrice));
  expect(Number(recommendedPrice)).toBeLessThanOrEqual(Number(high));
  expect(await ask('99')).toBeNull();
});
