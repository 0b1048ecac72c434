import { useIntl } from 'react-intl';
import { LDCategoryBrowseList } from '@/domain/categories/browse/LDCategoryBrowseList';
import { getHasCategoryFilterApplied } from '@/domain/filters/appliedFilters';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { FilterRoute } from '@/navigation/routes/search';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { FilterScreenFrame } from './FilterScreenFrame';
import type { CategorySelectionParams } from './filterParams';
import { filterSheetMessages as messages } from './filters.messages';
import { useFilterOpenCloseAnalytics } from './useFilterOpenCloseAnalytics';
import { useIndividualFilterHeaderConfiguration } from './useIndividualFilterHeaderConfiguration';

const TEST_ID = 'ListingCategorySelectionScreen';

/** The categories, one of which a feed can be narrowed to. */
export function ListingCategorySelectionScreen() {
  const params = useRequiredRouteParams<CategorySelectionParams>('feedContentType');
  return (
    params && (
      <FilterScreenFrame route={FilterRoute.ListingCategorySelection} params={params} testID={TEST_ID}>
        <CategorySelection {...params} />
      </FilterScreenFrame>
    )
  );
}

function CategorySelection({
  feedContentType,
  searchParams,
  initialCategoryId: cid,
  onSelection,
}: CategorySelectionParams) {
  const { formatMessage } = useIntl();
  const { screenName } = useScreen();
  const closeScreen = useCloseScreen();
  useFilterOpenCloseAnalytics();

  function select(categoryId?: string) {
    onSelection?.(categoryId);
    closeScreen();
  }

  useIndividualFilterHeaderConfiguration({
    title: formatMessage(messages.category),
    analyticsScreenName: screenName,
    canResetFilter: getHasCategoryFilterApplied(feedContentType, { ...searchParams, cid }),
    customResetHandler: () => select(),
  });

  return (
    <LDCategoryBrowseList
      preSelectedCategoryId={cid}
      onCategoryNodeClick={({ id }) => select(id)}
      testID={TEST_ID}
    />
  );
}
