import type { ReactNode, Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { AccountScreenElement } from '@/analytics/account/accountNames';
import { useExperiment } from '@/config/experiments/useExperiment';
import type { User } from '@/domain/session/AuthUserProvider';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { AccountSettingsItemProps } from '@/kit/features/account/AccountSettingsItem';
import { AccountSectionLabel } from '@/kit/native/account/AccountSectionLabel';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';
import { BusinessAccountRoute, LegalPoliciesRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ProfileRoute } from '@/navigation/routes/people';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { FavoritesRoute } from '@/navigation/routes/search';
import { useHasScreen } from '@/navigation/useHasScreen';
import { useServicesNavigation } from '@/navigation/useServicesNavigation';
import { AccountRow } from './AccountRow';
import { accountMessages as messages } from './account.messages';
import { PremiumRow } from './premium/PremiumRow';
import { VantaroRow } from './premium/VantaroRow';

const open = (route: string, params: object = {}) => LDNavigation.navigateToRoute(route, params);

interface AccountSectionsProps {
  user: User;
  settingsRowRef: Ref<ViewInstance>;
  settingsAttention: AccountSettingsItemProps['attention'];
}

/** The ways from the account to all that the user has and can change. */
export function AccountSections({ user, settingsRowRef, settingsAttention }: AccountSectionsProps) {
  const { formatMessage } = useIntl();
  const { navigateToHelpCenter } = useHelpCenterNavigation();
  const { navigateToMyServices } = useServicesNavigation();
  const isMyServicesEnabled = useExperiment('gext-services-direct-post').get('isMyServicesEnabled');
  const hasBusinessTools = useHasScreen(BusinessAccountRoute.BusinessTools);
  return (
    <>
      <Section title={formatMessage(messages.transactions)}>
        <AccountRow
          label={messages.purchases}
          element={AccountScreenElement.PurchasesAndSales}
          onClick={() => open(LDNavigableRoute.PaymentAccount, { selectedTab: 'transactions' })}
        />
        <AccountRow
          label={messages.payment}
          element={AccountScreenElement.Payments}
          onClick={() => open(LDNavigableRoute.PaymentAccount)}
        />
      </Section>
      <Section title={formatMessage(messages.saves)}>
        <AccountRow
          label={messages.savedItems}
          element={AccountScreenElement.SavedItems}
          onClick={() => open(FavoritesRoute.Favorites)}
        />
        <AccountRow label={messages.savedRentals} onClick={() => open(RentalsRoute.SavedRentals)} />
        <AccountRow
          label={messages.searchAlerts}
          element={AccountScreenElement.SavedSearched}
          onClick={() => open(FavoritesRoute.SavedSearches)}
        />
      </Section>
      <Section title={formatMessage(messages.account)}>
        <AccountRow
          ref={settingsRowRef}
          label={messages.accountSettings}
          attention={settingsAttention}
          element={AccountScreenElement.AccountSettings}
          onClick={() => open(LDNavigableRoute.AccountSettings)}
        />
        <AccountRow
          label={messages.profile}
          element={AccountScreenElement.PublicProfile}
          onClick={() => open(ProfileRoute.PublicProfile, { userId: user.id })}
        />
        <AccountRow
          label={messages.profileLink}
          element={AccountScreenElement.CustomProfileLink}
          onClick={() => open(LDNavigableRoute.VanityUrl)}
        />
        <PremiumRow user={user} />
        {user.profile?.isBusinessAccount !== true && <VantaroRow />}
        {isMyServicesEnabled && (
          <AccountRow
            label={messages.myServices}
            onClick={() => navigateToMyServices({ opener: LDNavigableRoute.Account })}
          />
        )}
        {hasBusinessTools && user.userCapabilities?.canAccessBusinessTools && (
          <AccountRow
            label={messages.businessTools}
            onClick={() => open(BusinessAccountRoute.BusinessTools)}
          />
        )}
      </Section>
      <Section title={formatMessage(messages.help)}>
        <AccountRow
          label={messages.helpCenter}
          element={AccountScreenElement.Help}
          onClick={navigateToHelpCenter}
        />
        <AccountRow
          label={messages.termsAndPolicies}
          element={AccountScreenElement.TermsAndPolicies}
          onClick={() => open(LegalPoliciesRoute.TermsAndPolicies)}
        />
      </Section>
    </>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <>
      <AccountSectionLabel title={title} />
      <Box cx={styles.rows}>{children}</Box>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ rows: { paddingHorizontal: spacing(2) } }));
