import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useBusinessAccountNavigation } from '@/domain/account/useBusinessAccountNavigation';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useGetQuickRepliesQuery } from '@/graphql/generated/quick-replies';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { Ellipsis } from '@/kit/core/icons/Ellipsis';
import { Spinner } from '@/kit/core/Spinner';
import { ActionText } from '@/kit/core/screen/ActionText';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { WhenLoaded } from '@/kit/core/WhenLoaded';
import { BusinessAccountRoute, type QuickReply } from '@/navigation/routes/account';
import { QuickRepliesBottomSheet } from './QuickRepliesBottomSheet';
import { quickRepliesMessages as messages, replyMenuMessage } from './quickReplies.messages';

const TEST_ID = 'quickRepliesScreen';

/** Also for the question after each change: were its answer lost, a saved reply would seem to be gone. */
const context = { httpOptions: { maxConnectionRetries: 3 } };

/** The answers that a business has ready for common questions. */
export function QuickRepliesScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToCreateQuickReply } = useBusinessAccountNavigation();
  const { data, error, refetch } = useGetQuickRepliesQuery({ fetchPolicy: 'cache-and-network', context });
  const [selected, setSelected] = useState<QuickReply>();
  useScreenEvents(BusinessAccountRoute.QuickReplies);
  const replies =
    data &&
    (data.quickReplies ?? []).map(({ replyId, title, message }) => ({
      replyId,
      title: title ?? '',
      message: message ?? '',
    }));

  return (
    <Screen name={BusinessAccountRoute.QuickReplies} testId={TEST_ID}>
      <TitledHeader
        title={formatMessage(messages.title)}
        rightAction={
          <ActionText onClick={() => navigateToCreateQuickReply()} testId={`${TEST_ID}.createButton`}>
            {formatMessage(messages.create)}
          </ActionText>
        }
        BackButtonProps={{ testId: `${TEST_ID}.backButton` }}
      />
      <ScreenContent gutter scrollable>
        <Text>{formatMessage(messages.description)}</Text>
        <WhenLoaded
          data={replies}
          error={error}
          onRetry={() => refetch().catch(() => undefined)}
          loadingState={<Spinner size={36} cx={styles.spinner} />}
        >
          {(known) =>
            known.map((reply) => (
              <Box key={reply.replyId} cx={styles.reply}>
                <Box cx={styles.heading}>
                  <Text component="h2" variant="primaryBody1" cx={styles.title}>
                    {reply.title}
                  </Text>
                  <IconButton
                    aria-label={formatMessage(replyMenuMessage, { title: reply.title })}
                    onClick={() => setSelected(reply)}
                    testId={`${TEST_ID}.${reply.replyId}.ellipsisButton`}
                  >
                    <Ellipsis />
                  </IconButton>
                </Box>
                <Text color="secondary">{reply.message}</Text>
              </Box>
            ))
          }
        </WhenLoaded>
      </ScreenContent>
      {selected && (
        <QuickRepliesBottomSheet
          quickReply={selected}
          onClose={() => setSelected(undefined)}
          testId={`${TEST_ID}.bottomSheet`}
        />
      )}
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  spinner: { marginTop: spacing(4) },
  reply: { marginTop: spacing(2) },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
}));
