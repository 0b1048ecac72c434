import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useApplyFilters } from '../apply/useApplyFilters';
import { FilterProvider } from '../FilterProvider';
import type { ListFilter } from '../filter';
import { BooleanPillFilters } from './BooleanPillFilters';
import { FilterBarPill } from './FilterBarPill';
import { FilterBarResetButton } from './FilterBarResetButton';
import { FilterBarSkeleton } from './FilterBarSkeleton';
import { type FilterGroup, keyOfGroup } from './filterGroup';
import { SingleFilterModal, type SingleFilterModalHandle } from './SingleFilterModal';

interface FilterBarProps {
  /** Filter groups: each has a pill and a sheet of its own. */
  filterGroups: readonly FilterGroup[];
  /** Boolean filters, switched on and off by their pills. */
  booleanFilters?: readonly ListFilter[];
  loading?: boolean;
  /** Hears the list's new search parameters. One without a value is given up. */
  onApply: (params: SearchParamUpdates) => void;
  /** Resets all filters: with it the row ends with a button for that. */
  onReset?: () => void;
  onOpen?: (group: FilterGroup) => void;
  onClose?: () => void;
  /** Reset in a sheet: its filters were taken back, which "Apply" has yet to confirm. */
  onFilterReset?: (group: FilterGroup) => void;
  /** Reset button: something else than the filters can be taken back as well. */
  forceEnableResetButton?: boolean;
  cx?: Cx;
  contentContainerCx?: Cx;
  testId?: string;
  /** Content before the pills. */
  children?: ReactNode;
}

const NO_FILTERS: readonly ListFilter[] = [];

/** Filters of a list, as a row of pills above it. */
export function FilterBar({ loading = false, ...props }: FilterBarProps) {
  const { filterGroups, booleanFilters = NO_FILTERS } = props;
  const filters = [...filterGroups.flat(), ...booleanFilters];
  return (
    <FilterProvider filters={filters}>
      {loading ? (
        <FilterBarSkeleton testId="FilterBar.Loading" cx={props.cx} />
      ) : (
        <InternalFilterBar {...props} />
      )}
    </FilterProvider>
  );
}

function InternalFilterBar({
  filterGroups,
  booleanFilters = NO_FILTERS,
  onApply,
  onReset,
  onOpen,
  onClose,
  onFilterReset,
  forceEnableResetButton,
  cx,
  contentContainerCx,
  testId = 'FilterBar',
  children,
}: Omit<FilterBarProps, 'loading'>) {
  const styles = useStyles();
  const row = useRef<ScrollViewInstance>(null);
  const sheet = useRef<SingleFilterModalHandle>(null);
  const [selectedGroup, setSelectedGroup] = useState<FilterGroup>();
  /** Pending parameters wait for the sheet to close: a list that loads meanwhile would make it stutter. */
  const pending = useRef<SearchParamUpdates>(undefined);

  const { applyFilters, resetFilters } = useApplyFilters({
    onFilterApply: (params) => {
      pending.current = params;
      sheet.current?.close();
    },
    onFilterReset: () => {
      pending.current = undefined;
      row.current?.scrollTo({ x: 0 });
      onReset?.();
    },
  });

  function open(group: FilterGroup) {
    setSelectedGroup(group);
    onOpen?.(group);
  }

  function finish() {
    const params = pending.current;
    pending.current = undefined;
    setSelectedGroup(undefined);
    onClose?.();
    if (params) onApply(params);
  }

  function applyPill(params: SearchParamUpdates) {
    applyFilters(params);
    pending.current = undefined;
    onApply(params);
  }

  return (
    <>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={[styles.row, cx]}
        contentContainerStyle={[styles.content, contentContainerCx]}
        testID={testId}
      >
        {children}
        {filterGroups.map((group) => (
          <FilterBarPill key={keyOfGroup(group)} filterGroup={group} onClick={open} />
        ))}
        <BooleanPillFilters booleanFilters={booleanFilters} onApply={applyPill} />
        {onReset && (
          <FilterBarResetButton
            isForced={forceEnableResetButton}
            onClick={resetFilters}
            testId={`${testId}.Reset`}
          />
        )}
      </ScrollView>
      <SingleFilterModal
        ref={sheet}
        selectedFilterGroup={selectedGroup}
        onApply={applyFilters}
        onReset={onFilterReset}
        onClose={finish}
        testId={`${testId}.SingleFilterModal`}
      />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexGrow: 0 },
  content: { alignItems: 'center', gap: spacing(1) },
}));
