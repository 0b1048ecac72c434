import { act } from '@testing-library/react-native';
import { openScreen, server, signIn } from '@/domain/testing/openScreen';
import { PremiumProvider } from './PremiumProvider';

const mockRefetch = jest.fn().mockResolvedValue([]);
jest.mock('@/domain/feed/useRefetchAllFeeds', () => ({
  useRefetchAllFeeds: () => ({ refetchAllFeeds: mockRefetch }),
}));

const App = () => <PremiumProvider />;

beforeEach(() => mockRefetch.mockClear());

test.each([
  [true, 1],
  [false, 0],
])(
  'the feeds are loaded anew once it is known who has logged in: premium is %s',
  async (isPremium, times) => {
    await openScreen(App);
    await act(async () => signIn({ account: { isPremium } }));
    expect(server.sent('GetAuthUser')).toHaveLength(1);
    expect(mockRefetch).toHaveBeenCalledTimes(times);
  },
);

test('a start with a session is no log-in', async () => {
  await openScreen(App, { user: { account: { isPremium: true } } });
  expect(mockRefetch).not.toHaveBeenCalled();
});
