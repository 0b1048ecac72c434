import { type MessageDescriptor, useIntl } from 'react-intl';
import { EmptyStateWrapper } from '@/domain/feed/EmptyStateWrapper';
import { Button } from '@/kit/core/Button';
import { BookmarkSearchOutlined } from '@/kit/core/icons/BookmarkSearchOutlined';
import { CommunityOutlinedIcon } from '@/kit/core/icons/CommunityOutlinedIcon';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { CommunityRoute } from '@/navigation/routes/community';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { listsMessages as messages } from './lists.messages';

export type CommunityEmptyStateVariant = 'QuestionsAsked' | 'AnswersNeeded' | 'SavedPosts';

interface Look {
  Icon: SvgIconComponent;
  title: MessageDescriptor;
  description: MessageDescriptor;
  invitesToAsk?: true;
}

const looks: Record<CommunityEmptyStateVariant, Look> = {
  QuestionsAsked: {
    Icon: CommunityOutlinedIcon,
    title: messages.myPostsEmptyTitle,
    description: messages.myPostsEmptyDescription,
    invitesToAsk: true,
  },
  AnswersNeeded: {
    Icon: CommunityOutlinedIcon,
    title: messages.answersNeededEmptyTitle,
    description: messages.answersNeededEmptyDescription,
    invitesToAsk: true,
  },
  SavedPosts: {
    Icon: BookmarkSearchOutlined,
    title: messages.savedPostsEmptyTitle,
    description: messages.savedPostsEmptyDescription,
  },
};

interface CommunityEmptyStateProps {
  variant: CommunityEmptyStateVariant;
  testId?: string;
}

/** In place of a list of questions without any. */
export function CommunityEmptyState({ variant, testId = 'CommunityEmptyState' }: CommunityEmptyStateProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { replace } = useStackNavigation();
  const { Icon, title, description, invitesToAsk } = looks[variant];
  return (
    <EmptyStateWrapper
      icon={<Icon cx={styles.icon} />}
      title={formatMessage(title)}
      description={formatMessage(description)}
      actions={
        invitesToAsk && (
          <Button
            cx={styles.button}
            labelProps={{ cx: styles.label }}
            onClick={() => replace(CommunityRoute.CreateCommunityPost, {})}
          >
            {formatMessage(messages.postAQuestion)}
          </Button>
        )
      }
      testId={testId}
    />
  );
}

const useStyles = makeStyles(({ palette }) => ({
  icon: { width: 60, height: 60 },
  button: { borderWidth: 0, backgroundColor: palette.common.black },
  label: { color: palette.common.white },
}));
