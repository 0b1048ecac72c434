import { readInstant } from '@/config/format/readDate';
import type { GetSellingItemDiscussionsQuery } from '@/graphql/generated/selling';

type Page = NonNullable<GetSellingItemDiscussionsQuery['sellerDiscussionsPaged']>;
type SellerDiscussion = NonNullable<Page['discussions']>[number];
type Buyer = NonNullable<SellerDiscussion['buyer']>;

type UserType = 'certalo' | 'proSeller' | 'autoDealer';

/** The first mark that a member has earned. */
function transformProfileType(profile: Buyer): UserType | undefined {
  if (profile.isCertaloVerified) return 'certalo';
  if (profile.isBusinessAccount) return 'proSeller';
  return profile.isAutosDealer ? 'autoDealer' : undefined;
}

/** What a row tells of a conversation about an item: who has written, what they wrote last, and whether it is new. */
export function transformSellerDiscussionToInboxItemProps({ buyer, ...discussion }: SellerDiscussion) {
  const date = readInstant(discussion.lastPostDate);
  const lastRead = readInstant(discussion.readStatus?.lastReadDate);
  return {
    title: buyer?.name ?? '',
    body: discussion.lastMessageText ?? '',
    date,
    // Nobody has opened a conversation without a time of reading.
    unread: !lastRead || Number(date) > lastRead.getTime(),
    visualTags: discussion.visualTags,
    user: buyer && { type: transformProfileType(buyer), avatarSrc: buyer.avatars?.squareImage },
  };
}

export type SellerDiscussionRow = ReturnType<typeof transformSellerDiscussionToInboxItemProps>;
