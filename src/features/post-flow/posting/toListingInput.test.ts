import { DEFAULT_DRAFT, type ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { toListingInput } from './toListingInput';

const draft: ListingDraft = { ...DEFAULT_DRAFT, postSessionId: 'session', price: 25.5 };

test('sends a vehicle by its ten attributes, each once, and other things by their own', () => {
  const car = {
    ...draft,
    categoryId: '5.1.7',
    vehicleDetails: { year: '2015', features: ['Sunroof', 'Tow bar'] },
    dynamicAttributes: { year: ['2009'], doors: '4 ', note: ['  '] },
  };
  const { categoryAttributes } = toListingInput(car);
  expect(categoryAttributes).toHaveLength(12);
  expect(categoryAttributes).toEqual(
    expect.arrayContaining([
      { attributeName: 'year', attributeValue: ['2015'] },
      { attributeName: 'options', attributeValue: ['Sunroof', 'Tow bar'] },
      { attributeName: 'vin', attributeValue: [] },
      { attributeName: 'doors', attributeValue: ['4'] },
      { attributeName: 'note', attributeValue: [] },
    ]),
  );
  expect(toListingInput({ ...car, categoryId: '5.10' }).categoryAttributes).toHaveLength(3);
});

test('says what is left open plainly', () => {
  expect(toListingInput(draft)).toMatchObject({
    price: '25.5',
    shippingEnabled: false,
    buyItNowEnabled: false,
    localPickupEnabled: true,
    additionalImages: [],
  });
  // What is free has a price as well.
  expect(toListingInput({ ...draft, price: 0 })).toMatchObject({ price: '0' });
});
