import type { ReactElement } from 'react';
import { FastList } from '@/kit/core/list/FastList';
import { ListSubHeader } from '@/kit/core/list/ListItem';

export interface LDSection<T> {
  /** The section's heading. */
  headerData: string;
  rows: readonly T[];
}

export type LDSectionItem<T> = { type: 'header'; content: string } | { type: 'row'; content: T };

export interface LDSectionListProps<T> {
  sections: readonly LDSection<T>[];
  renderRow: (row: T) => ReactElement | null;
  keyExtractor: (row: T) => string;
  /** Called as headings and rows come into view and leave it. */
  onVisibilityChange?: (isVisible: boolean, item: LDSectionItem<T>) => void;
  baseTestID?: string;
}

export function LDSectionList<T>({
  sections,
  renderRow,
  keyExtractor,
  onVisibilityChange,
  baseTestID,
}: LDSectionListProps<T>) {
  const items = sections.flatMap(({ headerData, rows }): LDSectionItem<T>[] => [
    { type: 'header', content: headerData },
    ...rows.map((content) => ({ type: 'row' as const, content })),
  ]);
  return (
    <FastList
      data={items}
      keyExtractor={(item) =>
        item.type === 'row' ? `row:${keyExtractor(item.content)}` : `header:${item.content}`
      }
      getItemType={({ type }) => type}
      renderItem={({ item }) =>
        item.type === 'row' ? renderRow(item.content) : <ListSubHeader>{item.content}</ListSubHeader>
      }
      onViewableItemsChanged={
        onVisibilityChange &&
        (({ changed }) => {
          for (const { isViewable, item } of changed) onVisibilityChange(isViewable, item);
        })
      }
      testId={baseTestID}
    />
  );
}
