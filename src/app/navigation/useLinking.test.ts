import { renderHook } from '@testing-library/react-native';
import { LDNavigation } from '@/navigation/LDNavigation';
import { linking } from '@/platform/linking';
import { useLinking } from './useLinking';

jest.mock('./screens/rootScreens', () => {
  const { createAddressBook } = jest.requireActual('@/navigation/links/AddressBook');
  return { addresses: createAddressBook('Home', { Home: { path: '' }, Item: { path: 'item/:id' } }) };
});
const navigate = jest.spyOn(LDNavigation, 'navigateToActionPath').mockResolvedValue();
let arrive: (url: string) => void;
jest.spyOn(linking, 'onUrl').mockImplementation((listener) => {
  arrive = listener;
  return () => undefined;
});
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

it('leaves a link that comes while the app runs to the router, which keeps what is open', () => {
  const { result } = renderHook(useLinking, { initialProps: { shouldDeferDeeplinks: false } });
  const { subscribe, getStateFromPath } = result.current.linking;
  const states: unknown[] = [];
  subscribe?.((url) => states.push(getStateFromPath?.(url)));
  navigate.mockClear();
  arrive('/item/4');
  expect(states).toEqual([undefined]);
  expect(navigate.mock.calls).toEqual([['/item/4']]);
});
