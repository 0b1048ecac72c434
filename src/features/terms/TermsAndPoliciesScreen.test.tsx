import { act, screen, userEvent } from '@testing-library/react-native';
import { openScreen } from '@/domain/testing/openScreen';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LegalPoliciesRoute } from '@/navigation/routes/account';
import { WebViewRoute } from '@/navigation/routes/core';
import { TermsAndPoliciesScreen } from './TermsAndPoliciesScreen';

test('opens each of the two documents, also for people who are not signed in', async () => {
  await openScreen(TermsAndPoliciesScreen, {
    route: LegalPoliciesRoute.TermsAndPolicies,
    leadsTo: [WebViewRoute.WebView],
  });
  const user = userEvent.setup();
  await user.press(screen.getByRole('button', { name: 'Terms of Service' }));
  expect(await screen.findByText(/"url":"[^"]*\/terms\//)).toBeOnTheScreen();
  act(() => LDNavigation.goBack());
  await user.press(await screen.findByRole('button', { name: 'Privacy Policy' }));
  expect(await screen.findByText(/"url":"[^"]*\/privacy\//)).toBeOnTheScreen();
});
