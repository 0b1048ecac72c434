import { GetMyAnswersNeededDocument } from '@/graphql/generated/community';
import { CommunityRoute } from '@/navigation/routes/community';
import { selectAddressedCommunityPosts } from '@/state/slices/community';
import { useAppSelector } from '@/state/store';
import { withoutPosts } from '../feed/withoutPosts';
import { CommunityListScreen } from './CommunityListScreen';
import { listsMessages as messages } from './lists.messages';
import { MyAnswersNeededBanner } from './MyAnswersNeededBanner';

const query = { document: GetMyAnswersNeededDocument };

/** The questions of the neighbors that still wait for an answer. One that was answered leaves at once. */
export const MyAnswersNeededScreen = () => (
  <CommunityListScreen
    name={CommunityRoute.MyAnswersNeeded}
    title={messages.answersNeeded}
    query={query}
    cacheKeyPrefix="myAnswersNeeded"
    feedTilesModifier={useAnswersNeededModifier().filteredCommunityPosts}
    emptyState="AnswersNeeded"
  >
    <MyAnswersNeededBanner />
  </CommunityListScreen>
);

const useAnswersNeededModifier = () => ({
  filteredCommunityPosts: withoutPosts(useAppSelector(selectAddressedCommunityPosts)),
});
