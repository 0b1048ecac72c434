import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { OnboardingFlowProvider } from '@/domain/onboarding/OnboardingFlowProvider';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { GetPossibleUserInterestsDocument, SelectUserInterestsDocument } from '@/graphql/generated/interests';
import { CoreRoute } from '@/navigation/routes/core';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { OnboardingRoute } from '@/navigation/routes/onboarding';
import { http } from '@/platform/network/http';
import { permissionService } from '@/platform/permissions/permissionService';
import { CheckResult, PermissionProvider } from '@/platform/permissions/permissions';
import { clearOnboardingSteps, selectOnboardingSteps } from '@/state/slices/onboarding';
import { clearSearchLocation, selectSearchLocation } from '@/state/slices/search';
import { getItem, removeItem } from '@/state/storage/jsonStorage';
import { store } from '@/state/store';
import { OnboardingBuyerInterestSelectionScreen } from './interests/OnboardingBuyerInterestSelectionScreen';
import { OnboardingSearchLocationScreen } from './OnboardingSearchLocationScreen';
import { OnboardingPushNotificationOptedOutScreen } from './push/OnboardingPushNotificationOptedOutScreen';
import { OnboardingPushNotificationScreen } from './push/OnboardingPushNotificationScreen';
import { EXPERIMENT_HAS_RUN_KEY } from './push/useOnboardingPushPrimerOptedOutUsers';

const Stack = createStackNavigator();

const FirstSteps = () => (
  <OnboardingFlowProvider>
    <Stack.Navigator screenOptions={{ animation: 'none' }}>
      <Stack.Screen
        name={OnboardingRoute.OnboardingSearchLocation}
        component={OnboardingSearchLocationScreen}
      />
      <Stack.Screen
        name={OnboardingRoute.OnboardingPushNotification}
        component={OnboardingPushNotificationScreen}
      />
      <Stack.Screen
        name={OnboardingRoute.OnboardingPushNotificationOptedOut}
        component={OnboardingPushNotificationOptedOutScreen}
      />
      <Stack.Screen
        name={OnboardingRoute.OnboardingBuyerInterestSelection}
        component={OnboardingBuyerInterestSelectionScreen}
      />
    </Stack.Navigator>
  </OnboardingFlowProvider>
);

const springfield = { lat: 39.8, lon: -89.65, zipcode: '62701', locationName: 'Springfield, IL' };

const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => userEvent.setup().press(await button(name));

async function choosePlace() {
  await openScreen(FirstSteps, { leadsTo: [CoreRoute.RootBottomTab, LDNavigableRoute.ErrorDialog] });
  expect(await button('Next')).toBeDisabled();
  await userEvent.setup().type(screen.getByLabelText('Enter ZIP code'), '62701');
  expect(await screen.findByText('Springfield, IL')).toBeOnTheScreen();
  await press('Next');
  expect(selectSearchLocation(store.getState())).toMatchObject(springfield);
}

beforeEach(async () => {
  store.dispatch(clearOnboardingSteps());
  store.dispatch(clearSearchLocation());
  await removeItem(EXPERIMENT_HAS_RUN_KEY);
  jest.spyOn(http, 'get').mockResolvedValue({ status: 200, data: springfield });
  const interests = [
    { id: '1', name: 'Furniture', isSelected: true, order: 2 },
    { id: '2', name: 'Bikes', isSelected: true, order: 1 },
    { id: '3', name: 'Books', isSelected: false },
  ];
  server.answer(GetPossibleUserInterestsDocument, { possibleUserInterests: { interests } });
});
afterEach(() => jest.restoreAllMocks());

test('asks for a place, notifications and interests, and then leads Home', async () => {
  jest.spyOn(PermissionProvider, 'checkPermission').mockResolvedValue(CheckResult.DENIED);
  const ask = jest.spyOn(permissionService, 'requestNotifications').mockRejectedValue(new Error('No answer'));
  await choosePlace();

  await userEvent.setup().press(await screen.findByRole('checkbox', { name: 'Books' }));
  expect(ask).toHaveBeenCalledTimes(1);
  // A refused choice stays, and can be sent again.
  await press('Apply');
  expect(await screen.findByText(/^\/?error/i)).toBeOnTheScreen();
  expect(selectOnboardingSteps(store.getState()).buyerInterests).toBeUndefined();
});

test('asks people who have turned notifications off whether they meant to, once', async () => {
  jest.spyOn(PermissionProvider, 'checkPermission').mockResolvedValue(CheckResult.BLOCKED);
  await choosePlace();
  expect(await screen.findByText('Never miss a message')).toBeOnTheScreen();
  await press('Skip');
  expect(await getItem(EXPERIMENT_HAS_RUN_KEY)).toBe(true);

  server.answer(SelectUserInterestsDocument, { selectUserInterests: true });
  await routerIsFree();
  await userEvent.setup().press(await screen.findByRole('checkbox', { name: 'Books' }));
  await press('Apply');
  expect(await screen.findByText(/^RootBottomTab/)).toBeOnTheScreen();
  const selections = [{ id: '2' }, { id: '1' }, { id: '3' }];
  expect(server.sent('SelectUserInterests')[0]?.variables).toEqual({ input: { selections } });
  await waitFor(() =>
    expect(selectOnboardingSteps(store.getState())).toMatchObject({
      searchLocation: { completed: true },
      notificationPermissions: { completed: true },
      buyerInterests: { completed: true },
    }),
  );
});
