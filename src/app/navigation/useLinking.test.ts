import { renderHook } from '@testing-library/react-native';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useLinking } from './useLinking';

jest.mock('./screens', () => {
  const { createAddressBook } = jest.requireActual('@/navigation/links/AddressBook');
  return { addresses: createAddressBook('Home', { Home: { path: '' }, Item: { path: 'item/:id' } }) };
});
const navigate = jest.spyOn(LDNavigation, 'navigateToActionPath').mockResolvedValue();
jest.spyOn(LDNavigation, 'performWhenAvailable').mockImplementation((action) => action());

it('holds links back during the onboarding and opens the latest afterwards', () => {
  const { result, rerender } = renderHook(useLinking, { initialProps: { shouldDeferDeeplinks: true } });
  const open = (path: string) => result.current.linking.getStateFromPath?.(path);
  expect(['/item/1', '/item/2', '/'].map(open)).toEqual([undefined, undefined, undefined]);
  expect(navigate).not.toHaveBeenCalled();

  rerender({ shouldDeferDeeplinks: false });
  expect(navigate.mock.calls).toEqual([['/item/2']]);
  expect(open('/item/3')?.routes.at(-1)).toMatchObject({ name: 'Item', params: { id: '3' } });

  rerender({ shouldDeferDeeplinks: true });
  rerender({ shouldDeferDeeplinks: false });
  expect(navigate).toHaveBeenCalledTimes(1);
});
