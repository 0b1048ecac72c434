import { useIntl } from 'react-intl';
import { useNotificationsNavigation } from '@/domain/inbox/useNotificationsNavigation';
import { useBlockUnblockToast } from '@/domain/people/useBlockUnblockToast';
import { useBlockUser } from '@/domain/people/useBlockUser';
import { useAction } from '@/frame/useAction';
import { BlockUserSource } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDDialog } from '@/kit/native/dialog/LDDialog';
import { LDNavigation } from '@/navigation/LDNavigation';
import { MessagesRoute } from '@/navigation/routes/messages';
import { useHasLeft } from '@/navigation/useHasLeft';
import { useScreenParams } from '@/navigation/useScreenParams';
import { messages } from './block.messages';

/** Asks before the other person of a conversation is blocked, which ends it. */
export function DiscussionBlockUserScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { userId, source, onBlockCallback } =
    useScreenParams(MessagesRoute.DiscussionBlockUserScreen, 'source') ?? {};
  const { blockUser } = useBlockUser({ userId, source: source ?? BlockUserSource.P2PChat });
  const { showUserBlockToast } = useBlockUnblockToast();
  const { navigateToInbox } = useNotificationsNavigation();
  const hasLeft = useHasLeft();

  const block = useAction(async () => {
    if (!userId) return;
    await blockUser();
    showUserBlockToast(true);
    if (!hasLeft()) navigateToInbox();
    onBlockCallback?.();
  });

  return (
    <LDDialog testId="DiscussionBlockUserScreen">
      <IconButton
        aria-label={formatMessage(commonActions.close)}
        onClick={() => LDNavigation.goBack()}
        cx={styles.close}
      >
        <CloseOutlined />
      </IconButton>
      <Box cx={styles.content}>
        <Text component="h1" variant="h4" align="center">
          {formatMessage(messages.title)}
        </Text>
        <Text align="center">{formatMessage(messages.text)}</Text>
        <Button variant="primary" fullWidth loading={block.loading} onClick={block.run}>
          {formatMessage(messages.block)}
        </Button>
      </Box>
    </LDDialog>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  close: { alignSelf: 'flex-end' },
  content: { gap: spacing(2), padding: spacing(0, 3, 3) },
}));
