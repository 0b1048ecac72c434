import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { useIsDesktop } from '@/kit/core/hooks/useMediaQuery';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { FilterBarSearchBox } from './FilterBarSearchBox';
import { FilterBarSearchButton } from './FilterBarSearchButton';
import { FilterShortcutsBar, type FilterShortcutsBarProps } from './FilterShortcutsBar';
import { SearchBarExpandingState as State } from './SearchBarExpandingState';

export interface SearchableFilterShortcutsBarProps
  extends Pick<
    FilterShortcutsBarProps,
    'onFilterClick' | 'onApplyDropdownFilterSelection' | 'onResetFilters' | 'hideResetButton' | 'testId'
  > {
  id: string;
  /** The list's current search. */
  queryFilter?: string;
  onQueryChange: (text: string) => void;
  onQueryClear: () => void;
  onFocusSearchBox?: () => void;
  onExpandSearchBox?: () => void;
  searchPlaceholder?: string;
  cx?: Cx;
  scrollableCx?: Cx;
}

/** Search and filters in a row. A narrow one has room for one of them at a time. */
export function SearchableFilterShortcutsBar({
  id,
  queryFilter,
  onQueryChange,
  onQueryClear,
  onFocusSearchBox,
  onExpandSearchBox,
  searchPlaceholder,
  onFilterClick,
  onApplyDropdownFilterSelection,
  onResetFilters,
  hideResetButton = false,
  cx,
  scrollableCx,
  testId,
}: SearchableFilterShortcutsBarProps) {
  const styles = useStyles();
  const isDesktop = useIsDesktop();
  const pills = useRef<ScrollViewInstance>(null);
  const [isExpanded, setIsExpanded] = useState(false);
  // Narrow windows start with the filters, not the search.
  if (isDesktop && isExpanded) setIsExpanded(false);
  const expandingState = isDesktop || isExpanded ? State.Open : State.Closed;
  const idOf = (part: string) => testId && `${testId}${part}`;

  return (
    <Box cx={[styles.root, cx]} testId={testId}>
      <FilterBarSearchBox
        id={`${id}SearchBox`}
        queryFilter={queryFilter}
        onQueryChange={onQueryChange}
        isDesktop={isDesktop}
        expandingState={expandingState}
        placeholder={searchPlaceholder}
        onFocus={onFocusSearchBox}
        onClose={() => setIsExpanded(false)}
        onClear={isDesktop ? onQueryClear : undefined}
        testId={idOf('SearchBox')}
      />
      {(isDesktop || !isExpanded) && (
        <FilterShortcutsBar
          ref={pills}
          onFilterClick={onFilterClick}
          onApplyDropdownFilterSelection={isDesktop ? onApplyDropdownFilterSelection : undefined}
          onResetFilters={() => {
            onResetFilters?.();
            pills.current?.scrollTo({ x: 0 });
          }}
          hideResetButton={hideResetButton}
          forceResetButtonEnabled={!hideResetButton}
          cx={scrollableCx}
          testId={idOf('Filters')}
        >
          {!isDesktop && (
            <FilterBarSearchButton
              queryFilter={queryFilter}
              onClick={() => {
                setIsExpanded(true);
                onExpandSearchBox?.();
              }}
              onClear={onQueryClear}
              testId={idOf('SearchButton')}
            />
          )}
        </FilterShortcutsBar>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingBottom: spacing(1),
  },
}));
