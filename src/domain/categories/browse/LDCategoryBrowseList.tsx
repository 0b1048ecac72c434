import { useState } from 'react';
import { ScrollView } from 'react-native';
import { parseCategoryId } from '@/config/categories/parseCategoryId';
import { Box } from '@/kit/core/Box';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { useScreen } from '@/kit/native/LDScreenProvider';
import type { CategoryNode } from '../categoryTree';
import { useCategoryTaxonomy } from '../useCategoryTaxonomy';
import { LDCategoryBrowseRow, type LDCategoryBrowseRowProps } from './LDCategoryBrowseRow';
import { useCategoryEvents } from './useCategoryEvents';

interface LDCategoryBrowseListProps
  extends Pick<
    LDCategoryBrowseRowProps,
    'onCategoryNodeClick' | 'preSelectedCategoryId' | 'showViewAll' | 'testID'
  > {
  scrollable?: boolean;
}

/** The categories of the marketplace on two levels, of the first of which one is open at a time. */
export function LDCategoryBrowseList({ scrollable = true, ...props }: LDCategoryBrowseListProps) {
  const { categoryTaxonomy, loading, error, fetchCategoryTaxonomy } = useCategoryTaxonomy();
  const { screenName } = useScreen();
  const { logCategoryL1TappedEvent } = useCategoryEvents(screenName);
  const [openId, setOpenId] = useState(() => parseCategoryId(props.preSelectedCategoryId)[0]);

  if (loading) return <Spinner size={SPINNER_SIZE_LARGE} cx={{ padding: 32 }} />;
  if (error) {
    const retry = () => void fetchCategoryTaxonomy().catch(() => undefined);
    return <LDCommonErrorState error={error} buttonHandler={retry} />;
  }

  function pressFirstLevel(node: CategoryNode) {
    logCategoryL1TappedEvent(node.label);
    if (!node.children?.length) props.onCategoryNodeClick(node);
    setOpenId((open) => (open === node.id ? undefined : node.id));
  }

  const rows = categoryTaxonomy?.children?.map((category) => (
    <LDCategoryBrowseRow
      key={category.id}
      {...props}
      category={category}
      isSelected={category.id === openId}
      onExpandCollapseParentCategory={pressFirstLevel}
    />
  ));
  return scrollable ? <ScrollView>{rows}</ScrollView> : <Box>{rows}</Box>;
}
