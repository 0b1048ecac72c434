import { act, screen, userEvent } from '@testing-library/react-native';
import { openScreen, routerIsFree } from '@/domain/testing/openScreen';
import { LDNavigation } from '@/navigation/LDNavigation';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { LDGoogleAdCustomNative } from './direct/LDGoogleAdCustomNative';

const navigate = jest.spyOn(LDNavigation, 'navigateToActionPath').mockResolvedValue();
const onClicked = jest.fn();

const payload = {
  formatId: 'DirectSoldBanner',
  headline: 'Keys cut while you wait',
  businessName: 'Fifth Street Locksmith',
};

beforeEach(() => {
  jest.clearAllMocks();
  clearRecordedCalls();
});

const pages = () => recordedCalls('browserTab').map(({ details }) => details);

test.each([
  ['VIEW_SITE', 'https://locksmith.test/home', [], [{ url: 'https://locksmith.test/home' }]],
  ['VIEW_SITE', 'rivurederu://itemfeed?cid=2', ['rivurederu://itemfeed?cid=2'], []],
  ['LEARN_MORE', 'https://locksmith.test/jobs', ['https://locksmith.test/jobs'], []],
  ['LEARN_MORE', 'http://locksmith.test/jobs', ['https://locksmith.test/jobs'], []],
  ['VIEW_SITE', 'javascript:alert(1)', [], []],
  ['VIEW_SITE', undefined, [], []],
])('%s of %s', async (callToActionType, callToAction, paths, opened) => {
  await openScreen(() => (
    <LDGoogleAdCustomNative payload={{ ...payload, callToActionType, callToAction }} onClicked={onClicked} />
  ));
  await routerIsFree();
  await userEvent.setup().press(screen.getByRole('button', { name: 'Learn more' }));
  await act(async () => {});
  expect(onClicked.mock.calls).toEqual([['callToActionLabel']]);
  const shown = navigate.mock.calls.map(
    ([path, options]) => options?.webViewFallbackProps?.source?.uri ?? path,
  );
  expect(shown).toEqual(paths);
  expect(pages()).toEqual(opened);
  expect(recordedCalls('conversionBeacon')).toHaveLength(paths.length);
});

test('an ad of another format is left to its network', async () => {
  await openScreen(() => <LDGoogleAdCustomNative payload={{ ...payload, formatId: 'constructor' }} />);
  expect(screen.queryByText(payload.headline)).not.toBeOnTheScreen();
});
