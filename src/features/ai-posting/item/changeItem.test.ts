import type { PhoenixItem } from '@/domain/ai-posting/PhoenixItem';
import type { CameraPhoto } from '@/domain/photos/full-screen-camera/CameraPhoto';
import { ListingCondition } from '@/graphql/generated/schema';
import {
  type EditedFields,
  mergeUploadedPhotos,
  takeEdits,
  takeItemAdvice,
  takePriceAdvice,
} from './changeItem';

const now = new Date();

const empty: PhoenixItem = {
  title: '',
  description: '',
  price: '',
  condition: ListingCondition.Used,
  categoryId: '',
  images: [],
  priceChangedByUser: false,
  categoryChangedByUser: false,
  forcedCategory: false,
  markedAsProhibited: false,
  invalidCategory: false,
  postflowSessionId: '1',
};
const lamp = { title: 'Lamp', description: 'Brass', categoryId: '3.2', forcedCategory: false };
const price = { recommendedPrice: '40', validPriceRecommendation: true, forcedCategory: false };

const edit = (item: PhoenixItem, changes: Partial<EditedFields>) => {
  const { title, description, price: amount, condition, categoryId, location } = item;
  return takeEdits(item, { title, description, price: amount, condition, categoryId, location, ...changes });
};

it('takes the advice on each new cover, but leaves the words of the seller alone', () => {
  const advised = takeItemAdvice(empty, lamp, now);
  expect(advised).toMatchObject({ title: 'Lamp', description: 'Brass', categoryId: '3.2' });
  const titled = edit(advised, { title: 'My lamp' });
  expect(
    takeItemAdvice(titled, { ...lamp, title: 'Vase', description: 'Glass', categoryId: '3.4' }, now),
  ).toMatchObject({ title: 'My lamp', description: 'Glass', categoryId: '3.4' });
});

it('fills in nothing of what may not be allowed, and keeps the mark once the seller has read why', () => {
  const prohibited = { title: 'Knife', description: '', link: '', linkText: '', price: '' };
  const marked = takeItemAdvice(empty, { ...lamp, prohibited }, now);
  expect(marked).toEqual({ ...empty, markedAsProhibited: true, prohibited });
});

it('takes an advised price until the seller has typed one', () => {
  const item = takeItemAdvice(empty, lamp, now);
  expect(takePriceAdvice(item, price, now).price).toBe('40');
  const own = takePriceAdvice(edit(item, { price: '200' }), price, now);
  expect(own).toMatchObject({ price: '200', priceRecommendation: { recommendedPrice: '40' } });
});

it.each([
  ['moves the item, whose price is asked for again', false, false, { categoryId: '3.4', price: '' }],
  ['is ignored where the seller has chosen', true, false, { categoryId: '3.2', price: '40' }],
  ['wins over the seller where the server insists', true, true, { categoryId: '3.4', forcedCategory: true }],
])('a category that comes with the price %s', (_, isChosen, forcedCategory, expected) => {
  const item = isChosen ? edit(empty, { categoryId: '3.2' }) : takeItemAdvice(empty, lamp, now);
  expect(takePriceAdvice(item, { ...price, categoryId: '3.4', forcedCategory }, now)).toMatchObject(expected);
});

it.each([
  ['5.3', true],
  ['5.4', false],
])('knows that %s is posted step by step: %p', (categoryId, invalidCategory) => {
  expect(edit(empty, { categoryId })).toMatchObject({ invalidCategory, categoryChangedByUser: true });
  expect(takeItemAdvice(empty, { ...lamp, categoryId }, now).invalidCategory).toBe(invalidCategory);
});

it('gives each upload to its photo, wherever that has moved', () => {
  const photo = (id: string): CameraPhoto => {
    const file = { id, path: id, width: 1, height: 1 };
    return { full: file, square: file };
  };
  const { images } = mergeUploadedPhotos({ ...empty, images: [photo('b'), photo('a')] }, [
    { ...photo('a').square, uuid: 'server', location: '' },
  ]);
  expect(images.map(({ square }) => square.uploaded?.uuid)).toEqual([undefined, 'server']);
});
