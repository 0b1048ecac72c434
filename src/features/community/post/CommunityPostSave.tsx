import { useIntl } from 'react-intl';
import { useAfterSignIn } from '@/domain/alerts/useAfterSignIn';
import { CommunityElementNames } from '@/domain/community/communityNames';
import { useCommunityAnalytics } from '@/domain/community/useCommunityAnalytics';
import { useHaptic } from '@/kit/core/hooks/useHaptic';
import { IconButton } from '@/kit/core/IconButton';
import { Bookmark } from '@/kit/core/icons/Bookmark';
import { BookmarkOutlined } from '@/kit/core/icons/BookmarkOutlined';
import type { Cx } from '@/kit/core/theme/cx';
import { useIsLoggedIn } from '@/state/session/session';
import type { CommunityPost } from './CommunityPost';
import { postCardMessages as messages } from './postCard.messages';
import { useCommunityPostSaving } from './useCommunityPostSaving';

interface CommunityPostSaveProps {
  post: CommunityPost;
  cx?: Cx;
  testId?: string;
}

/** The bookmark that puts a question aside. */
export function CommunityPostSave({ post, cx, testId = 'CommunityPostSave' }: CommunityPostSaveProps) {
  const { formatMessage } = useIntl();
  const isLoggedIn = useIsLoggedIn();
  const afterSignIn = useAfterSignIn();
  const { hapticFeedback } = useHaptic();
  const { trackSaveToggled } = useCommunityAnalytics();
  const { handleSave } = useCommunityPostSaving({ post });
  const hasSaved = Boolean(post.hasSaved);

  function press() {
    if (isLoggedIn) {
      const { SaveButton, UnSaveButton } = CommunityElementNames;
      trackSaveToggled(hasSaved ? UnSaveButton : SaveButton, !hasSaved);
      hapticFeedback(hasSaved ? 'light' : 'medium');
    }
    afterSignIn(handleSave);
  }

  return (
    <IconButton
      aria-label={formatMessage(messages.save)}
      aria-pressed={hasSaved}
      onClick={press}
      cx={cx}
      testId={testId}
    >
      {hasSaved ? <Bookmark color="primary" /> : <BookmarkOutlined />}
    </IconButton>
  );
}
