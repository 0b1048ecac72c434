import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { FriendsOutlined } from '@/kit/core/icons/FriendsOutlined';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { Link } from '@/kit/core/Link';
import { Text, type TextProps } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { aboutMessages as messages } from './profileSections.messages';

export interface ProfileAboutSectionProps {
  location?: string | null;
  followerCount: number;
  followingCount: number;
  headingComponent?: TextProps['component'];
  onFollowersTapped: () => void;
  onFollowingTapped: () => void;
  testId?: string;
}

/** Where somebody is, and who follows whom. */
export function ProfileAboutSection({
  location,
  followerCount,
  followingCount,
  headingComponent = 'h4',
  onFollowersTapped,
  onFollowingTapped,
  testId,
}: ProfileAboutSectionProps) {
  const styles = useStyles();
  const { formatMessage, formatNumber } = useIntl();
  return (
    <Box testId={testId} cx={styles.root}>
      <Text component={headingComponent} variant="h4">
        {formatMessage(messages.about)}
      </Text>
      {location ? (
        <Box cx={styles.row}>
          <PinOutlined titleAccess={formatMessage(messages.location)} />
          <Text testId={testId && `${testId}Location`} cx={styles.text}>
            {location}
          </Text>
        </Box>
      ) : null}
      <Box cx={styles.row}>
        <FriendsOutlined titleAccess={formatMessage(messages.friends)} />
        <Text cx={styles.text}>
          <Link variant="inherit" onClick={onFollowersTapped} testId={testId && `${testId}Followers`}>
            {`${formatNumber(followerCount)} ${formatMessage(followerCount === 1 ? messages.follower : messages.followers)}`}
          </Link>
          {', '}
          <Link variant="inherit" onClick={onFollowingTapped} testId={testId && `${testId}Following`}>
            {`${formatNumber(followingCount)} ${formatMessage(messages.following)}`}
          </Link>
        </Text>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  text: { flex: 1 },
}));
