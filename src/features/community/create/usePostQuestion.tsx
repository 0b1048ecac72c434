import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { refetchOpen } from '@/data/cache/refetchOpen';
import { useCommunityNavigation } from '@/domain/community/useCommunityNavigation';
import { PushPermissionRunnerKeys } from '@/domain/permissions/push/pushPromptOccasions';
import { COMMUNITY_POST_PROMPT_TEXT } from '@/domain/permissions/push/pushPrompts.messages';
import { usePushPromptWithCustomRunner } from '@/domain/permissions/push/usePushPromptWithCustomRunner';
import { useAction } from '@/frame/useAction';
import { GetCommunityFeedDocument, useCreateCommunityPostMutation } from '@/graphql/generated/community';
import type { CreateCommunityPostInput } from '@/graphql/generated/schema';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { CommunityRoute } from '@/navigation/routes/community';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { createMessages as messages } from './create.messages';

interface PostQuestionOptions {
  isAboutListing: boolean;
  /** Runs once the server has the question. */
  onPosted: () => void;
}

/** Who asks about a listing is led back to it, everybody else to their questions. */
export function usePostQuestion({ isAboutListing, onPosted }: PostQuestionOptions) {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const navigation = useStackNavigation();
  const closeScreen = useCloseScreen();
  const { alwaysLight } = useTheme().palette.common;
  const { showToast } = useProvideToast();
  const { navigateToCommunityBrowse } = useCommunityNavigation();
  const { showPromptIfPossible } = usePushPromptWithCustomRunner({ shouldCheckCooldown: true });
  const [create] = useCreateCommunityPostMutation();

  /** Toast for the posted question. Resolves once it is gone: what comes next would lie over its button. */
  const confirm = () =>
    new Promise<void>((resolve) =>
      showToast({
        icon: <CheckOutlined htmlColor={alwaysLight} />,
        title: formatMessage(messages.posted),
        buttonText: formatMessage(messages.view),
        onButtonPress: navigateToCommunityBrowse,
        callback: resolve,
      }),
    );

  return useAction(async (input: CreateCommunityPostInput) => {
    await create({ variables: { input } });
    onPosted();
    refetchOpen(client, GetCommunityFeedDocument);
    if (!isAboutListing && navigation.isFocused()) navigation.replace(CommunityRoute.MyCommunityPosts);
    else {
      closeScreen();
      await confirm();
    }
    await showPromptIfPossible({
      runnerKey: PushPermissionRunnerKeys.CommunityPost,
      iconVariant: 'BellOutlined',
      cancelable: true,
      dialogText: COMMUNITY_POST_PROMPT_TEXT,
    });
  });
}
