import { type MessageDescriptor, useIntl } from 'react-intl';
import type { FollowScreenIdentifier } from '@/analytics/account/accountNames';
import { formatWithCommas } from '@/config/format/numbers';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { headerMessages as messages } from './header.messages';

interface FollowCountsProps {
  userId: string;
  profile: { name?: string | null; followers?: number | null; following?: number | null };
}

/** How many people follow the user, and how many they follow; each number opens the list behind it. */
export function FollowCounts({ userId, profile }: FollowCountsProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const renderCount = (
    selectedTabProp: keyof typeof FollowScreenIdentifier,
    count: number,
    message: MessageDescriptor,
  ) => (
    <ButtonBase
      cx={styles.count}
      onClick={() =>
        LDNavigation.navigateToRoute(LDNavigableRoute.FollowingFollowers, {
          userId,
          selectedTabProp,
          userName: profile.name ?? '',
        })
      }
    >
      <Text variant="secondaryBody2" color={count > 0 ? 'link' : 'primary'}>
        {`${formatWithCommas(count)} ${formatMessage(message, { count })}`}
      </Text>
    </ButtonBase>
  );
  return (
    <Box cx={styles.row}>
      {renderCount('Followers', profile.followers ?? 0, messages.followers)}
      {renderCount('Following', profile.following ?? 0, messages.following)}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing(2) },
  count: { minHeight: touchTarget, justifyContent: 'center' },
}));
