import { HorizontalScrollList, type HorizontalScrollListProps } from '@/kit/core/list/HorizontalScrollList';

/** The categories to choose from, in a row that scrolls sideways. */
export const CategoryBar = (props: HorizontalScrollListProps) => <HorizontalScrollList {...props} />;
