import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { ForumsOutlined } from '@/kit/core/icons/ForumsOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { stateMessages } from './states.messages';

interface DiscussionUnavailableProps {
  ctaText: string;
  ctaCallback: () => void;
  testId?: string;
}

export function DiscussionUnavailable({
  ctaText,
  ctaCallback,
  testId = 'DiscussionUnavailable',
}: DiscussionUnavailableProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      testId={testId}
      icon={<ForumsOutlined fontSize="large" />}
      title={formatMessage(stateMessages.discussionUnavailableTitle)}
      actions={
        <Button variant="primary" fullWidth onClick={ctaCallback}>
          {ctaText}
        </Button>
      }
      cx={styles.root}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { paddingBottom: spacing(30) } }));
