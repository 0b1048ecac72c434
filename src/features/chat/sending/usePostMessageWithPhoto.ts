import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { usePostMessageMutation } from '@/graphql/generated/chat';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/** Sends uploaded photos. They show once the server has them; if it doesn't take them, the caller says so. */
export function usePostMessageWithPhoto() {
  const { discussion, onRefetch } = useDiscussionData();
  const [post] = usePostMessageMutation();

  return async function postMessageWithPhoto(photoUuids: string[]): Promise<void> {
    try {
      const { data } = await post({ variables: { discussionId: discussion?.id ?? '', photoUuids } });
      if (!data?.postMessage) throw new Error('The photo was not accepted');
    } catch (error) {
      LdAnalyticsDebug.logError(error, 'PostMessage with photo');
      throw error;
    }
    await onRefetch(true);
  };
}
