import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '@/domain/testing/openScreen';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ProfileRoute } from '@/navigation/routes/people';
import { linking } from '@/platform/other-apps/linking';
import { ProfileContactBottomSheetScreen } from './ProfileContactBottomSheetScreen';

const open = (phoneNumber: string) =>
  openScreen(ProfileContactBottomSheetScreen, {
    route: ProfileRoute.ProfileContactBottomSheet,
    params: { phoneNumber },
    leadsTo: [LDNavigableRoute.AffirmRejectDialog],
  });
const press = async (name: string) => userEvent.setup().press(await screen.findByRole('button', { name }));
const shownRoute = () => navigationRef.getCurrentRoute()?.name;

beforeEach(() => void jest.spyOn(linking, 'canOpen').mockResolvedValue(false));

test.each(['Cancel', 'Close'])('the sheet stays open for a call, and "%s" leads back', async (name) => {
  await open('+15551234567');
  await press('Call +1 (555) 123-4567');
  expect(await screen.findByText(/"body":"\(555\) 123-4567"/)).toBeOnTheScreen();
  act(() => navigationRef.goBack());
  expect(shownRoute()).toBe(ProfileRoute.ProfileContactBottomSheet);
  await press(name);
  await waitFor(() => expect(shownRoute()).toBe('Home'));
});

test('a link without a number closes', async () => {
  await open('you have won');
  await waitFor(() => expect(shownRoute()).toBe('Home'));
});
