import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { login, logout, setUser } from '@/state/slices/auth';
import { selectDeviceId } from '@/state/slices/device';
import { store } from '@/state/store';
import { AnalyticsProvider } from './AnalyticsProvider';

const mockUser = { loading: false };
jest.mock('@/domain/session/AuthUserProvider', () => ({ useAuthUserContext: () => mockUser }));

const last = (service: string, operation: string) =>
  recordedCalls(service)
    .filter((call) => call.operation === operation)
    .at(-1)?.details;

test('the services know the signed-in person once their record has loaded, and forget them when they leave', () => {
  clearRecordedCalls();
  const app = () => (
    <Provider store={store}>
      <AnalyticsProvider />
    </Provider>
  );
  const { rerender } = render(app());
  const deviceId = selectDeviceId(store.getState());
  const expectUser = (analyticsUser: string | null, marketingUser: string) => {
    expect(last('firebaseAnalytics', 'setUserId')).toEqual({ id: analyticsUser });
    expect(last('marketing', 'changeUser')).toEqual({ id: marketingUser });
  };
  expectUser(null, deviceId);

  mockUser.loading = true;
  act(() => {
    store.dispatch(login({ jwtToken: 'jwt', refreshToken: 'refresh' }));
    store.dispatch(setUser({ id: '7' }));
  });
  expectUser('7', deviceId);

  mockUser.loading = false;
  rerender(app());
  expectUser('7', '7');

  act(() => {
    store.dispatch(logout());
  });
  expectUser(null, deviceId);
});
