import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { AccessibilityProps, ViewInstance } from 'react-native';
import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { FilterItemPane } from '@/kit/core/filter/FilterItemPane';
import { LDNavigation } from '@/navigation/LDNavigation';
import { FilterRoute } from '@/navigation/routes/search';
import type { CategorySelectionParams, FeedParams } from './filterParams';
import { filterSheetMessages as messages } from './filters.messages';

interface ListingCategoryFilterRowProps extends AccessibilityProps, FeedParams {
  categoryId?: string;
  onSelection: (categoryId?: string) => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Shows in which category a feed looks. A press changes it. */
export function ListingCategoryFilterRow({
  categoryId,
  feedContentType,
  searchParams,
  onSelection,
  ...props
}: ListingCategoryFilterRowProps) {
  const { formatMessage } = useIntl();
  const { getCategory } = useCategoryTaxonomy();
  const [category, parent] = categoryId ? getCategory(categoryId) : [];
  const label = category
    ? [parent?.label, category.label].filter(Boolean).join(' > ')
    : formatMessage(messages.allCategories);
  const title = formatMessage(messages.categories);

  const open = () =>
    LDNavigation.navigateToRoute(FilterRoute.ListingCategorySelection, {
      feedContentType,
      searchParams,
      initialCategoryId: categoryId,
      onSelection,
    } satisfies CategorySelectionParams);

  return (
    <FilterItemPane
      {...props}
      name={title}
      title={title}
      variant="secondary"
      headingComponent="h3"
      selected={[{ id: categoryId ?? '', label, value: categoryId ?? '' }]}
      onClick={open}
    />
  );
}
