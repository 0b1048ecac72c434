import { useIntl } from 'react-intl';
import { useGetPremiumLandingPageLabelByKey } from '@/domain/premium/premiumLabels';
import { TestIds } from '@/domain/promotions/testIds';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { PremiumLandingPagePlacementKey } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { PremiumDiamond } from '@/kit/core/icons/PremiumDiamond';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { accountPremiumMessages as messages } from './accountPremium.messages';

/** Stands at the end of the account's row for the membership. */
export function PremiumAccountMenuContent() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { user } = useCurrentUser();
  const label = useGetPremiumLandingPageLabelByKey(PremiumLandingPagePlacementKey.AccountSettings)?.value;
  return (
    <Box cx={styles.root}>
      {user?.account?.isPremiumFreeTrialAvailable && (
        <Text variant="primaryBody1" cx={styles.trial}>
          {label?.subLabels?.freeTrial || formatMessage(messages.freeTrial)}
        </Text>
      )}
      <PremiumDiamond testId={TestIds.PREMIUM_GEM} />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  trial: { color: palette.common.premiumPurpleText },
}));
