import { readInstant } from '@/config/format/readDate';
import type { GetSellingItemDiscussionsQuery } from '@/graphql/generated/selling';
import type { InboxItemContent } from './inboxItems';
import { transformProfileType } from './transformUserType';
import { checkIfContainsVisualTag, HIGH_INTENT_BUYER, LEAD_INFO } from './visualTags';

type Page = NonNullable<GetSellingItemDiscussionsQuery['sellerDiscussionsPaged']>;
type SellerDiscussion = NonNullable<Page['discussions']>[number];

const nothing = () => undefined;

/** What a row tells of a conversation about an item: who has written, what they wrote last, and whether it is new. */
export function transformSellerDiscussionToInboxItemProps(
  { id, buyer, visualTags, readStatus, ...discussion }: SellerDiscussion,
  selectedId?: string,
) {
  const date = readInstant(discussion.lastPostDate);
  const lastRead = readInstant(readStatus?.lastReadDate);
  const name = buyer?.name ?? '';
  const item: InboxItemContent = {
    id,
    variant: 'message',
    title: buyer?.name ?? undefined,
    body: discussion.lastMessageText ?? '',
    date,
    // Nobody has opened a conversation without a time of reading.
    unread: !lastRead || Number(date) > lastRead.getTime(),
    readyToBuy: checkIfContainsVisualTag(visualTags, HIGH_INTENT_BUYER),
    leadInfo: checkIfContainsVisualTag(visualTags, LEAD_INFO),
    user: buyer
      ? {
          name,
          type: transformProfileType(buyer),
          avatar: { src: buyer.avatars?.squareImage ?? '', alt: `Avatar for ${name}` },
        }
      : undefined,
  };
  return { checkbox: false, checked: id === selectedId, onCheckboxChange: nothing, onClick: nothing, item };
}
