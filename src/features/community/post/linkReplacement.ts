import { useIntl } from 'react-intl';
import { shareItemMessages } from '@/domain/listing/shareItem.messages';
import { type CommunityPost, getLinkPreview } from './CommunityPost';

type Texts = Pick<CommunityPost, 'title' | 'description' | 'linkPreviews'>;

/** Names are inserted by a function, as "$&" in one would be read as a pattern. */
const replaceOnce = (text: string, searched: string, name: string) => text.replace(searched, () => name);

/**
 * The title and the description with the name of the thing in place of its address, which its card stands for.
 * `shareMessage` is what the app itself writes before the address of an item.
 */
export function replaceLinks(post: Texts, shareMessage: string) {
  const title = post.title?.trim();
  const description = post.description?.trim();
  const preview = getLinkPreview(post);
  const name = preview?.description?.trim();
  const address = preview?.originUrl;
  if (!name || !address) return { title, description };

  const shared = `${shareMessage} ${address}`;
  const replace = (text: string) => replaceOnce(replaceOnce(text, shared, name), address, name).trim();
  const isOnlyLink = description === shared || description === address;
  return {
    title: title && replace(title),
    description: description && !isOnlyLink ? replace(description) : undefined,
  };
}

export function useCommunityLinkPreviewLinkReplacement(post: Texts, enabled: boolean) {
  const { formatMessage } = useIntl();
  const texts = enabled ? post : { ...post, linkPreviews: null };
  return replaceLinks(texts, formatMessage(shareItemMessages.shareItemMessage));
}
