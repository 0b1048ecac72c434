import { useIntl } from 'react-intl';
import { useAction } from '@/frame/useAction';
import { useUpdateP2PApprovalStatusMutation } from '@/graphql/generated/chat';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { acceptDeclineMessages, requestTitleMessage } from './acceptDecline.messages';

/** Stands in place of the field to write in until the user has accepted the other person's request. */
export function AcceptDeclineFooter({ testId = 'AcceptDeclineFooter' }: { testId?: string }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { otherUserProfile, userId, onRefetch } = useDiscussionData();
  const [reply] = useUpdateP2PApprovalStatusMutation();

  const accept = useAction(async () => {
    if (!otherUserProfile?.id || !userId) throw new Error('The two people are not known');
    const userList = [String(otherUserProfile.id), userId];
    await reply({ variables: { input: { userList, accept: true } } });
    await onRefetch(true);
  });

  return (
    <Box testId={testId} cx={styles.root}>
      <Text variant="h5" component="h2" align="center">
        {formatMessage(requestTitleMessage, { otherUserName: otherUserProfile?.name ?? '' })}
      </Text>
      <Button
        variant="primary"
        size="large"
        testId={`${testId}.AcceptButton`}
        loading={accept.loading}
        onClick={accept.run}
      >
        {formatMessage(acceptDeclineMessages.accept)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    gap: spacing(2),
    padding: spacing(2),
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: palette.divider,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
}));
