import type { SearchParams } from '@/domain/feed/searchParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { SearchFeedScreen } from './SearchFeedScreen';

/** The things for sale that match a search. */
export const ItemsSearchFeedScreen = () => <SearchFeedScreen params={useRouteParams<SearchParams>()} />;
