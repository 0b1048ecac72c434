import sharp from 'sharp';
import { GET_LISTING_FOR_EDIT } from '@/graphql/generated/handwritten/post-flow';
import { GeneratePhotoUuidsDocument } from '@/graphql/generated/photos';
import { CreateUpdateListingMutationDocument, GetShippabilityDocument } from '@/graphql/generated/post-flow';
import type { ListingInputV2 } from '@/graphql/generated/schema';
import { TestBackend } from '../../testing/testBackend';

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
