import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { openInHomeTab } from '@/navigation/openInHomeTab';
import { BrowseRoute } from '@/navigation/routes/search';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { isUnavailableDiscussion } from '../discussion/isUnavailableDiscussion';
import { DiscussionUnavailable } from './DiscussionUnavailable';
import { stateMessages } from './states.messages';

interface DiscussionErrorStateProps {
  error: unknown;
  testId?: string;
}

export function DiscussionErrorState({ error, testId }: DiscussionErrorStateProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { onRefetch } = useDiscussionData();
  return (
    <Box cx={styles.root}>
      {isUnavailableDiscussion(error) ? (
        <DiscussionUnavailable
          testId={testId}
          ctaText={formatMessage(stateMessages.findMoreItemsButton)}
          ctaCallback={() => openInHomeTab(BrowseRoute.LandingPage)}
        />
      ) : (
        <ErrorState
          testId={testId}
          error={error}
          actions={[
            {
              label: formatMessage(stateMessages.retry),
              isRetry: true,
              testId: testId && `${testId}.RetryButton`,
              onPress: () => onRefetch(),
            },
          ]}
        />
      )}
    </Box>
  );
}

const useStyles = makeStyles(() => ({ root: { flexGrow: 1, justifyContent: 'center' } }));
