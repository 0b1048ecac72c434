import { type ReactNode, type Ref, useState } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { FilterBarResetButton } from '../bar/FilterBarResetButton';
import { useFilter } from '../FilterProvider';
import { FilterShortcutPill } from './FilterShortcutPill';

export interface FilterShortcutsBarProps {
  /** Hears of every press on a pill. */
  onFilterClick?: (filterId: string) => void;
  /** Hears the option chosen from below a list's pill; without it, lists don't open there. */
  onApplyDropdownFilterSelection?: (choice: { id: string; value: string }) => void;
  /** All filters were reset. */
  onResetFilters?: () => void;
  /** Reset button: something else than the filters can be taken back as well. */
  forceResetButtonEnabled?: boolean;
  hideResetButton?: boolean;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ScrollViewInstance>;
  /** Content before the pills. */
  children?: ReactNode;
}

/** A pill for each filter of the nearest provider that has a shortcut. */
export function FilterShortcutsBar({
  onFilterClick,
  onApplyDropdownFilterSelection,
  onResetFilters,
  forceResetButtonEnabled,
  hideResetButton = false,
  cx,
  testId,
  ref,
  children,
}: FilterShortcutsBarProps) {
  const styles = useStyles();
  const { filters, resetToDefaults } = useFilter();
  const [openId, setOpenId] = useState<string>();
  const shortcuts = filters
    .filter(({ shortcut }) => shortcut?.label)
    .sort((one, other) => (one.shortcut?.rank ?? 0) - (other.shortcut?.rank ?? 0));

  return (
    <ScrollView
      ref={ref}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.row, cx]}
      contentContainerStyle={styles.content}
      testID={testId}
    >
      {children}
      {shortcuts.map((filter) => (
        <FilterShortcutPill
          key={filter.id}
          filter={filter}
          isOpen={filter.id === openId}
          onClose={() => setOpenId(undefined)}
          onClick={() => {
            setOpenId(filter.id === openId ? undefined : filter.id);
            onFilterClick?.(filter.id);
          }}
          onChoose={
            onApplyDropdownFilterSelection &&
            ((value) => onApplyDropdownFilterSelection({ id: filter.id, value }))
          }
          testId={testId && `${testId}-${filter.id}-button`}
        />
      ))}
      {!hideResetButton && filters.length > 0 && (
        <FilterBarResetButton
          isForced={forceResetButtonEnabled}
          onClick={() => {
            resetToDefaults();
            onResetFilters?.();
          }}
          testId={testId && `${testId}-clearFilters-button`}
        />
      )}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center', gap: spacing(1) },
}));
