import { waitFor } from '@testing-library/react-native';
import { openScreen } from '@/domain/testing/openScreen';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { AcceptTermsController } from './AcceptTermsController';

const { AcceptTermsOfService, AuthStack } = LDNavigableRoute;
const App = () => <AcceptTermsController />;
const top = () => navigationRef.getCurrentRoute()?.name;

test('who has not accepted the terms in force is led to them', async () => {
  await openScreen(App, { leadsTo: [AcceptTermsOfService], user: { account: { isTermsAccepted: false } } });
  await waitFor(() => expect(top()).toBe(AcceptTermsOfService));
});

test.each([true, null])('nobody else is: accepted is %s', async (isTermsAccepted) => {
  await openScreen(App, { leadsTo: [AcceptTermsOfService], user: { account: { isTermsAccepted } } });
  expect(top()).toBe('Screen');
});

test('a sign-in that still closes itself is not covered', async () => {
  await openScreen(App, {
    route: AuthStack,
    leadsTo: [AcceptTermsOfService],
    user: { account: { isTermsAccepted: false } },
  });
  expect(top()).toBe(AuthStack);
});
