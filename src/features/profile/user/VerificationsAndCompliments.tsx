import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { PublicProfile } from '../PublicProfile';
import { SeparatorWithPageMargin } from '../SeparatorWithPageMargin';
import { Compliments } from './Compliments';
import { UserBadges } from './UserBadges';

/** How somebody has behaved so far. A line follows each part, and one divides them from the person. */
export function VerificationsAndCompliments({ profile }: { profile: PublicProfile }) {
  const styles = useStyles();
  const { responseTime, lastActive, badges, ratingAttributes } = profile;
  const activity = [responseTime, lastActive].filter(Boolean);
  return (
    <Box cx={styles.root}>
      <SeparatorWithPageMargin />
      {activity.length > 0 && (
        <Box cx={styles.activity}>
          {activity.map((text) => (
            <Text key={text} variant="secondaryBody2" align="center" numberOfLines={2} cx={styles.text}>
              {text}
            </Text>
          ))}
        </Box>
      )}
      {badges?.length ? (
        <>
          <UserBadges badges={badges} />
          <SeparatorWithPageMargin />
        </>
      ) : null}
      {ratingAttributes?.length ? (
        <>
          <Compliments compliments={ratingAttributes} />
          <SeparatorWithPageMargin />
        </>
      ) : null}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2), paddingBottom: spacing(2) },
  activity: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing(2),
    paddingHorizontal: spacing(2),
  },
  text: { flexShrink: 1, flexGrow: 1 },
}));
