import { useIntl } from 'react-intl';
import { sameId } from '@/data/ids';
import { useAfterSignIn } from '@/domain/alerts/useAfterSignIn';
import { usePresentError } from '@/frame/usePresentError';
import {
  useReportCommunityPostMutation,
  useReportCommunityUserMutation,
} from '@/graphql/generated/community';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { selectUserId } from '@/state/slices/auth';
import { store } from '@/state/store';
import { postActionsMessages as messages } from './postActions.messages';

interface ReportedPost {
  communityPostId: string;
  /** Id of the question, when the post is a reply. */
  parentId?: string | null;
  posterId: string;
}

/** Tells the marketplace of a post or its author. It stays in sight. */
export function useCommunityReportActions({ communityPostId, parentId, posterId }: ReportedPost) {
  const { formatMessage } = useIntl();
  const { alwaysLight } = useTheme().palette.common;
  const { showToast } = useProvideToast();
  const presentError = usePresentError();
  const afterSignIn = useAfterSignIn();
  const [reportPost] = useReportCommunityPostMutation();
  const [reportUser] = useReportCommunityUserMutation();
  const input = { communityPostId, parentId };

  const report = (send: () => Promise<unknown>) => () =>
    afterSignIn(async () => {
      // Whoever has only signed in for it may turn out to be the author.
      if (sameId(selectUserId(store.getState()), posterId)) return;
      try {
        await send();
        showToast({
          icon: <CheckOutlined htmlColor={alwaysLight} />,
          title: formatMessage(messages.reported),
        });
      } catch (error) {
        presentError({ error });
      }
    });

  return {
    reportPost: report(() => reportPost({ variables: { input } })),
    reportUser: report(() => reportUser({ variables: { input: { ...input, userId: posterId } } })),
  };
}
