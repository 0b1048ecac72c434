import sharp from 'sharp';
import { GET_LISTING_FOR_EDIT } from '@/graphql/generated/listing-for-edit';
import { GeneratePhotoUuidsDocument } from '@/graphql/generated/photos';
import {
  GetProductListingPriceRecommendationDocument,
  GetProductListingTitleAndDescriptionRecommendationDocument,
} from '@/graphql/generated/post-advice';
import { CreateUpdateListingMutationDocument, GetShippabilityDocument } from '@/graphql/generated/post-flow';
import type { ListingInputV2 } from '@/graphql/generated/schema';
import { drawPicture } from '../../pictures/drawPicture';
import { readPictureName } from '../../pictures/pictureName';
import { TestBackend } from '../../testing/testBackend';
import { liesIn } from '../categories/categoryTree';
import { listings } from '../listings/listings';
import { photoAdvice } from './adviseOnPhoto';

const backend = new TestBackend();

async function uploadPhotos(numberOfPhotos: number, as: string) {
  const { data } = await backend.ask(GeneratePhotoUuidsDocument, { numberOfPhotos }, { as });
  const photo = await sharp({ create: { width: 8, height: 6, channels: 3, background: '#888' } })
    .jpeg()
    .toBuffer();
  const slots = data?.generateS3PhotoUuids ?? [];
  for (const { location } of slots) await backend.send('PUT', location, new Uint8Array(photo));
  return slots.map(({ uuid }) => ({ uuid }));
}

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
  expect(photos).toMatchObject([{ mainImage: true }, { mainImage: false }]);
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
});

test('takes neither other people’s photos nor what may not be sold', async () => {
  const [stolen] = await uploadPhotos(1, 'seller');
  const [own] = await uploadPhotos(1, 'buyer');
  const refused = [
    { ...lamp, coverImageFullSize: stolen },
    { ...lamp, coverImageFullSize: own, title: 'Box of fireworks' },
    { ...lamp, coverImageFullSize: own, price: '-1' },
    lamp,
  ];
  for (const input of refused) {
    expect((await save({ ...input, postSessionId: 'refused' })).errors).toHaveLength(1);
  }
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
