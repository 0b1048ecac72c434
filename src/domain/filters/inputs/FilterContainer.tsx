import { Fragment, type ReactNode, type Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { FilterItemPane } from '@/kit/core/filter/FilterItemPane';
import type { TextProps } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { useFilter } from '../FilterProvider';
import type { Filter } from '../filter';
import { FilterAccordionPane } from './FilterAccordionPane';
import { FilterContentPane } from './FilterContentPane';
import { FilterWrapper, type FilterWrapperProps } from './FilterWrapper';
import { getFilterTitleId } from './getFilterTitleId';

interface FilterContainerProps {
  /** "accordion" unfolds a filter in place, "item" shows a row that leads to it. */
  variant?: 'accordion' | 'item';
  headingComponent?: TextProps['component'];
  /** Filter order: kept as it is; otherwise the filters that stand open come first. */
  respectFilterOrdering?: boolean;
  /** A filter's row was pressed. */
  onFilterFocused?: (filter: Filter) => void;
  onFilterChange?: FilterWrapperProps['onChange'];
  /** Chooses the filters to show in place of all. */
  transformFilters?: (filters: readonly Filter[]) => readonly Filter[];
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
  /** Content above the filters. */
  children?: ReactNode;
}

/** All filters of the nearest provider, one below the other. */
export function FilterContainer({
  variant = 'accordion',
  headingComponent = 'h3',
  respectFilterOrdering = false,
  onFilterFocused,
  onFilterChange,
  transformFilters,
  cx,
  testId,
  ref,
  children,
}: FilterContainerProps) {
  const { filters, getSelectedValuesTextForFilter } = useFilter();
  const shown = transformFilters ? transformFilters(filters) : filters;
  const isFirst = ({ doNotCollapse }: Filter) => respectFilterOrdering || Boolean(doNotCollapse);
  const groups = [shown.filter(isFirst), shown.filter((filter) => !isFirst(filter))] as const;
  const idOf = (part: string) => testId && `${testId}${part}`;

  function renderFilter(filter: Filter) {
    const { id, title } = filter;
    const input = { filter, titleId: getFilterTitleId(id), onChange: onFilterChange };
    const summary = getSelectedValuesTextForFilter(filter);
    if (filter.doNotCollapse) {
      return (
        <FilterContentPane
          title={title}
          id={input.titleId}
          headingComponent={headingComponent}
          size={variant === 'accordion' ? 'medium' : 'small'}
        >
          <FilterWrapper {...input} submitOnNumericRangeChange testId={idOf(`Filter${id}`)} />
        </FilterContentPane>
      );
    }
    if (variant === 'accordion') {
      return (
        <FilterAccordionPane
          title={title}
          id={input.titleId}
          summary={summary}
          testId={idOf(`-FilterRow-${id}-pane`)}
        >
          <FilterWrapper {...input} testId={idOf(`-FilterRow-${id}`)} />
        </FilterAccordionPane>
      );
    }
    return (
      <FilterItemPane
        title={title}
        name={id}
        headingComponent={headingComponent}
        variant="secondary"
        size={summary ? 'small' : 'medium'}
        selected={summary ? [{ id: '', label: summary, value: '' }] : []}
        onClick={() => onFilterFocused?.(filter)}
        testId={idOf(`-FilterRow-${id}`)}
      />
    );
  }

  const renderGroup = (group: readonly Filter[]) =>
    group.map((filter, index) => (
      <Fragment key={filter.id}>
        {index > 0 && <Divider />}
        {renderFilter(filter)}
      </Fragment>
    ));

  return (
    <Box ref={ref} cx={cx} testId={testId}>
      {children}
      {Boolean(children) && <Divider />}
      {renderGroup(groups[0])}
      {groups.every(({ length }) => length > 0) && (
        <Divider testId={idOf('-DividerBetweenOpenAndCollapsedFilters')} />
      )}
      {renderGroup(groups[1])}
      {variant !== 'accordion' && <Divider />}
    </Box>
  );
}
