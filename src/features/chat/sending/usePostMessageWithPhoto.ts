import { usePostMessageMutation } from '@/graphql/generated/chat';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/** Sends uploaded photos. They show once the server has them; if it doesn't take them, the caller says so. */
export function usePostMessageWithPhoto() {
  const { discussion, onRefetch } = useDiscussionData();
  const [post] = usePostMessageMutation();

  return async function postMessageWithPhoto(photoUuids: string[]): Promise<void> {
    if (!discussion) throw new Error('Photos need a conversation');
    await post({ variables: { discussionId: discussion.id, photoUuids } });
    await onRefetch(true);
  };
}
