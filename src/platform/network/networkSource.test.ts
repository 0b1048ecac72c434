import { AppState, type AppStateStatus } from 'react-native';

const mockRefresh = jest.fn(async () => undefined);
jest.mock('@react-native-community/netinfo', () => ({ __esModule: true, default: { refresh: mockRefresh } }));

test('the network is looked up anew when the app comes back', () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener as (state: AppStateStatus) => void);
    return { remove: jest.fn() };
  });
  const source = jest.requireActual<typeof import('../device/appStateSource')>('../device/appStateSource.ts');
  jest.doMock('../device/appStateSource', () => source);
  // The phone's own file; tests otherwise get the browser's.
  jest.requireActual('./networkSource.ts');
  const become = (state: AppStateStatus) => listeners.forEach((listener) => void listener(state));

  become('inactive');
  become('active');
  expect(mockRefresh).not.toHaveBeenCalled();
  become('background');
  become('active');
  expect(mockRefresh).toHaveBeenCalledTimes(1);
});
