import { answerQuery } from '@/data/testing/answerQuery';
import type { Known } from '@/data/testing/fakeServer';
import { DEFAULT_DRAFT } from '@/domain/selling/draft/ListingDraft';
import { GET_LISTING_FOR_EDIT } from '@/graphql/generated/listing-for-edit';
import { toListingInput } from '../posting/toListingInput';
import {
  convertListingToDraft,
  type EditedListing,
  partialDraftForSellingAnother,
  partialDraftForSellingAnotherCompleteData,
} from './listingToDraft';

const image = (name: string) => ({ url: `https://pictures.test/${name}`, width: 800, height: 600 });

const known: Known<EditedListing> = {
  id: '7',
  listingId: 'a-7',
  title: 'Small car',
  description: 'Runs well',
  price: '4200',
  isFirmOnPrice: true,
  conditionText: 'USED',
  photos: [
    { uuid: 'cover', mainImage: true, detailFull: image('cover') },
    { uuid: 'second', mainImage: false, detailFull: image('second') },
  ],
  listingCategory: {
    categoryV2: { id: '5.1' },
    categoryAttributeMap: [
      { attributeName: 'year', attributeValue: ['2015'], attributePriority: 1 },
      { attributeName: 'miles', attributeValue: ['81000'], attributePriority: 2 },
      { attributeName: 'vin', attributeValue: ['1HGCM82633A004352'], attributePriority: 2 },
      { attributeName: 'reportedSellerType', attributeValue: ['Dealer'], attributePriority: 3 },
    ],
  },
  locationDetails: { locationName: 'Evanston, IL', latitude: '0', longitude: '0', zipcode: '60201' },
  vehicleAttributes: {
    vehicleId: '12',
    vehicleYear: '2015',
    vehicleMake: 'Ford',
    vehicleMiles: '81,000',
    vehicleVin: '1HGCM82633A004352',
    vehicleOptions: 'Sunroof,Tow bar',
  },
};
const { data } = answerQuery(GET_LISTING_FOR_EDIT, { listing: known });
const car = data?.listing as EditedListing;

test('takes over all of a listing that is changed', () => {
  const draft = convertListingToDraft(car, () => true);
  expect(draft).toMatchObject({
    listingId: 'a-7',
    price: 4200,
    condition: 'USED',
    categoryId: '5.1',
    location: { zipcode: '60201', lat: undefined },
    vehicleDetails: {
      year: '2015',
      mileage: '81,000',
      vehicleVIN: '1HGCM82633A004352',
      sellerType: 'Dealer',
    },
    coverPhotoOriginal: { uuid: 'cover', isStored: true },
    photos: [{ uuid: 'second' }],
  });
  expect(draft.coverPhotoSquare).toBeUndefined();
  expect(convertListingToDraft(car, () => false).categoryId).toBeUndefined();
});

test('tells the square cover from the whole photo, also where both are one upload', () => {
  const withSquare = (uuid: string) =>
    convertListingToDraft(
      {
        ...car,
        photos: [
          {
            uuid: 'cover',
            mainImage: true,
            detailFull: image('full'),
            detailSquare: { uuid, ...image('square') },
          },
        ],
      },
      () => true,
    );
  expect(withSquare('square')).toMatchObject({
    coverPhotoOriginal: { uuid: 'cover', uri: 'https://pictures.test/full' },
    coverPhotoSquare: { uuid: 'square' },
  });
  const { coverPhotoOriginal, coverPhotoSquare } = withSquare('cover');
  expect(coverPhotoSquare?.uuid).toBe(coverPhotoOriginal?.uuid);
  expect(coverPhotoSquare?.id).not.toBe(coverPhotoOriginal?.id);
});

test('never takes over what belongs to the one item', () => {
  for (const convert of [partialDraftForSellingAnother, partialDraftForSellingAnotherCompleteData]) {
    const draft = convert(car);
    expect(draft).not.toHaveProperty('listingId');
    expect(draft).not.toHaveProperty('photos');
    expect(draft.vehicleDetails).not.toHaveProperty('vehicleVIN');
  }
  expect(partialDraftForSellingAnotherCompleteData(car)).toMatchObject({
    postDescription: 'Runs well',
    vehicleDetails: { make: 'Ford', features: ['Sunroof', 'Tow bar'] },
    shippingToggled: false,
  });
});

test('changes nothing of a listing that is saved as it was opened', () => {
  const lamp: EditedListing = {
    ...car,
    photos: [
      {
        uuid: 'cover',
        mainImage: true,
        detailFull: image('full'),
        detailSquare: { uuid: 'square', ...image('square') },
      },
      { uuid: 'second', mainImage: false, detailFull: image('second'), detailSquare: null },
    ],
    listingCategory: {
      categoryV2: { id: '3.2' },
      categoryAttributeMap: [
        { attributeName: 'color', attributeValue: ['Red', 'Blue'], attributePriority: 1 },
      ],
    },
    locationDetails: {
      locationName: 'Evanston, IL',
      latitude: '42.04',
      longitude: '-87.69',
      zipcode: '60201',
    },
    fulfillmentDetails: {
      shippingEnabled: true,
      shippingParcelId: 'small',
      buyItNowEnabled: true,
      isHazardousMaterial: true,
      isQrCodeRequested: true,
    },
  };
  const draft = { ...DEFAULT_DRAFT, postSessionId: 'session', ...convertListingToDraft(lamp, () => true) };
  const size = { width: 800, height: 600 };
  expect(toListingInput(draft)).toEqual({
    listingId: 'a-7',
    postSessionId: 'session',
    title: 'Small car',
    description: 'Runs well',
    price: '4200',
    isFirmPrice: true,
    condition: 'USED',
    categoryId: '3.2',
    categoryAttributes: [{ attributeName: 'color', attributeValue: ['Red', 'Blue'] }],
    coverImageSquare: { uuid: 'square', ...size },
    coverImageFullSize: { uuid: 'cover', ...size },
    additionalImages: [{ uuid: 'second', ...size }],
    latitude: 42.04,
    longitude: -87.69,
    zipcode: '60201',
    shippingEnabled: true,
    shippingParcelId: 'small',
    localPickupEnabled: true,
    buyItNowEnabled: true,
    isHazardousMaterial: true,
    isQrCodeRequested: true,
  });
});
