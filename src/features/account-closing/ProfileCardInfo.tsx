import { useIntl } from 'react-intl';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { Ratings } from '@/kit/core/content/Ratings';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { ClosingAccount } from '@/navigation/routes/account';
import { joinedMessage } from './accountClosing.messages';

interface ProfileCardInfoProps {
  userInfo: ClosingAccount;
  testId?: string;
}

/** Profile of the account that is being closed. */
export function ProfileCardInfo({ userInfo, testId = 'ProfileCardInfo' }: ProfileCardInfoProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { name, email, avatarSrc, joinedDate, ratingAverage, ratingCount, isAutosDealer } = userInfo;
  return (
    <Box cx={styles.root} testId={testId}>
      <Avatar src={avatarSrc} size={64} testId={`${testId}.avatar`} />
      <Box cx={styles.texts} testId={`${testId}.info`}>
        <Text variant="primaryBody1">{name}</Text>
        <Text variant="secondaryBody2" color="secondary">
          {email}
        </Text>
        <Box cx={styles.line}>
          {joinedDate && (
            <Text variant="tertiaryBody2" color="secondary">
              {formatMessage(joinedMessage, { joinedDate })}
            </Text>
          )}
          {joinedDate && <Box cx={styles.separator} />}
          <Ratings rating={ratingAverage} total={isAutosDealer ? undefined : ratingCount} />
        </Box>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  texts: { flex: 1, minWidth: 0, gap: spacing(0.5) },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing(1) },
  separator: { width: 1, height: 16, backgroundColor: palette.divider },
}));
