import { act, waitFor } from '@testing-library/react-native';
import { openScreen, server, signIn } from '@/domain/testing/openScreen';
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

test('a sign-in that still closes itself is waited for', async () => {
  await openScreen(App, { leadsTo: [AcceptTermsOfService, AuthStack] });
  act(() => {
    navigationRef.navigate(AuthStack);
    signIn({ account: { isTermsAccepted: false } });
  });
  await waitFor(() => expect(server.sent('GetAuthUser')).toHaveLength(1));
  await act(async () => {});
  expect(top()).toBe(AuthStack);
  act(() => navigationRef.goBack());
  await waitFor(() => expect(top()).toBe(AcceptTermsOfService));
});
