import { formatStoreAddress, type StoreAddress } from './storeAddress';

const parts = { street1: '12 Main St', city: 'Peoria', state: 'IL', zipCode: '61602' };

test.each<[StoreAddress | undefined, string, string]>([
  ['12 Main St, Peoria, IL 61602', '12 Main St', 'Peoria, IL 61602'],
  ['Peoria', 'Peoria', ''],
  [parts, '12 Main St', 'Peoria, IL 61602'],
  [{ ...parts, street2: 'Unit 4' }, '12 Main St Unit 4', 'Peoria, IL 61602'],
  [undefined, '', ''],
])('%j stands in two lines', (address, primaryAddress, addressDetails) => {
  expect(formatStoreAddress(address)).toEqual({ primaryAddress, addressDetails });
});
