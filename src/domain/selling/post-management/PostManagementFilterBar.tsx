import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import { FilterBar } from '@/domain/filters/bar/FilterBar';
import type { FilterGroup } from '@/domain/filters/bar/filterGroup';
import { SearchBarExpandingState as State } from '@/domain/filters/shortcuts/SearchBarExpandingState';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { useMyListingsNavigation } from '../useMyListingsNavigation';
import { PostManagementNavigationPill } from './PostManagementNavigationPill';
import { PostManagementSearchBarButton } from './PostManagementSearchBarButton';
import { PostManagementSearchBox } from './PostManagementSearchBox';
import { postManagementMessages as messages } from './postManagement.messages';

interface PostManagementFilterBarProps {
  filterGroups: readonly FilterGroup[];
  onApply: (params: SearchParamUpdates) => void;
  onReset: () => void;
  onOpen?: (group: FilterGroup) => void;
  onSearchFocus?: () => void;
  queryFilter?: string;
  /** Searches the list; without it there is no search. */
  setQueryFilter?: (text: string) => void;
  /** Loading filters: they are on their way. */
  loading?: boolean;
  testId?: string;
}

const DURATION = 200;

/** Filter bar above what somebody has posted: search, kind of posts and filters in a row. */
export function PostManagementFilterBar({
  filterGroups,
  onApply,
  onReset,
  onOpen,
  onSearchFocus,
  queryFilter = '',
  setQueryFilter,
  loading = false,
  testId = '',
}: PostManagementFilterBarProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { showToast } = useProvideToast();
  const { navigateToMyListings } = useMyListingsNavigation();
  const isElsewhere = useRoute().name !== MyListingsRoute.MyListings;
  const [expandingState, setExpandingState] = useState(State.Closed);
  const expandingProgress = useSharedValue(0);

  function move(progress: 0 | 1, underway: State, end: State) {
    setExpandingState(underway);
    expandingProgress.set(
      withTiming(progress, { duration: DURATION }, (finished) => {
        if (finished) scheduleOnRN(setExpandingState, end);
      }),
    );
  }

  function openSearch() {
    if (setQueryFilter) move(1, State.Expanding, State.Open);
    else showToast({ title: formatMessage(messages.searchNotAvailable) });
  }

  return (
    <Box cx={styles.root}>
      {!loading && setQueryFilter && (
        <PostManagementSearchBox
          expandingState={expandingState}
          onClose={() => move(0, State.Shrinking, State.Closed)}
          onFocus={onSearchFocus}
          queryFilter={queryFilter}
          setQueryFilter={setQueryFilter}
          testId={`${testId}.SearchBox`}
        />
      )}
      {expandingState !== State.Open && (
        <FilterBar
          filterGroups={filterGroups}
          loading={loading}
          onApply={onApply}
          onOpen={onOpen}
          onReset={() => {
            if (isElsewhere) navigateToMyListings();
            onReset();
          }}
          forceEnableResetButton={queryFilter !== '' || isElsewhere}
          cx={loading && styles.skeleton}
          contentContainerCx={styles.pills}
          testId={`${testId}.FilterBar`}
        >
          <PostManagementSearchBarButton
            expandingState={expandingState}
            expandingProgress={expandingProgress}
            queryFilter={queryFilter}
            onClick={openSearch}
            onClear={() => setQueryFilter?.('')}
            disabled={!setQueryFilter}
            testId={`${testId}.SearchBarButton`}
          />
          <PostManagementNavigationPill />
        </FilterBar>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** Row height for the open search field, which is no higher: the list below stays in place. */
  root: { minHeight: spacing(6), justifyContent: 'center' },
  skeleton: { paddingHorizontal: spacing(2), overflow: 'hidden' },
  pills: { paddingHorizontal: spacing(2) },
}));
