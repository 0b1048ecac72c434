import { useIntl } from 'react-intl';
import { useBusinessInventoryAnalytics } from '@/analytics/account/useBusinessInventoryAnalytics';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { PublicProfile } from '../PublicProfile';
import { businessMessages } from './business.messages';

/** Leads to all that a business sells. */
export function MoreListingsRow({ profile }: { profile: PublicProfile }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { logBrowseInventoryClick } = useBusinessInventoryAnalytics();
  const { userId, name, isSubPrimeDealer } = profile;
  const openInventory = () => {
    logBrowseInventoryClick(String(userId));
    LDNavigation.navigateToRoute(LDNavigableRoute.PublicProfileAutosDealerInventory, {
      userId: String(userId),
      title: name,
      isSubPrimeDealer,
    });
  };
  return (
    <Box cx={styles.root}>
      <Button variant="secondary" onClick={openInventory}>
        {formatMessage(businessMessages.browseAllItems)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { padding: spacing(1, 2) } }));
