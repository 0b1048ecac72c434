import { isItemId, isSystemUser, sameId } from './ids';

test('ids are compared as text, and tell what they belong to', () => {
  expect([sameId(7, '7'), sameId('7', '8'), sameId(undefined, null), sameId(0, '0')]).toEqual([
    true,
    false,
    false,
    true,
  ]);
  expect(['1234', 1234, '5f-1234', '', undefined].map(isItemId)).toEqual([true, true, false, false, false]);
  expect([2, '2', 22, undefined].map(isSystemUser)).toEqual([true, true, false, false]);
});
