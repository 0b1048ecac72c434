import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { useAction } from '@/frame/useAction';
import { useUpdateP2PApprovalStatusMutation } from '@/graphql/generated/chat';
import { DiscussionRequestStatus, ReportReasonType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useReportNavigation } from '@/navigation/useReportNavigation';
import { useBlockNavigation } from '../block/useBlockNavigation';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { updateCachedDiscussion } from '../discussion/updateCachedDiscussion';
import { acceptDeclineMessages, requestTitleMessage } from './acceptDecline.messages';

/** Stands in place of the field to write in until the user has accepted the other person's request. */
export function AcceptDeclineFooter({ testId = 'AcceptDeclineFooter' }: { testId?: string }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { cache } = useApolloClient();
  const { discussion, otherUserProfile, userId, onRefetch } = useDiscussionData();
  const [reply] = useUpdateP2PApprovalStatusMutation();
  const { navigateToBlock } = useBlockNavigation();
  const { navigateToSelectReportReason } = useReportNavigation();

  async function answer(isAccepted: boolean) {
    if (!otherUserProfile?.id || !userId) throw new Error('The two people are not known');
    const userList = [String(otherUserProfile.id), userId];
    await reply({ variables: { input: { userList, accept: isAccepted } } });
  }

  const accept = useAction(async () => {
    await answer(true);
    // The field to write in shows at once: the conversation may not load again on a bad line.
    updateCachedDiscussion(cache, discussion?.id ?? '', ({ request, ...cached }) => ({
      ...cached,
      request: request && { ...request, status: DiscussionRequestStatus.Accepted },
    }));
    await onRefetch(true);
  });

  /** Who is blocked or reported stays so, whether or not the request hears of it. */
  const decline = () => answer(false).catch(() => undefined);

  const report = () =>
    LDNavigation.performWhenAvailable(() =>
      navigateToSelectReportReason({
        id: String(otherUserProfile?.id ?? ''),
        reportType: ReportReasonType.User,
        reportUserCallback: decline,
      }),
    );

  return (
    <Box testId={testId} cx={styles.root}>
      <Text variant="h5" component="h2" align="center">
        {formatMessage(requestTitleMessage, { otherUserName: otherUserProfile?.name ?? '' })}
      </Text>
      <Box cx={styles.buttons}>
        <Button
          variant="primary"
          testId={`${testId}.AcceptButton`}
          loading={accept.loading}
          onClick={accept.run}
          cx={styles.half}
        >
          {formatMessage(acceptDeclineMessages.accept)}
        </Button>
        <Button
          variant="secondary"
          testId={`${testId}.BlockButton`}
          disabled={accept.loading}
          onClick={() => navigateToBlock(decline)}
          cx={styles.half}
        >
          {formatMessage(acceptDeclineMessages.block)}
        </Button>
      </Box>
      <Button variant="flat" testId={`${testId}.ReportButton`} disabled={accept.loading} onClick={report}>
        {formatMessage(acceptDeclineMessages.report)}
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
  buttons: { flexDirection: 'row', gap: spacing(2) },
  half: { flexGrow: 1, flexBasis: 0 },
}));
