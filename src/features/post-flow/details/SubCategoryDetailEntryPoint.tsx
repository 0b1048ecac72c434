import { useIntl } from 'react-intl';
import { CategoryLevel, type CategoryNode } from '@/domain/categories/categoryTree';
import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { HardCodedMetaDataAnalyticsNames } from './analyticsNames';
import { changeCategory } from './changeCategory';
import { DetailsChoices } from './DetailsChoices';
import { detailsMessages as messages } from './details.messages';
import { ListingDetailsEntryPoint } from './ListingDetailsEntryPoint';

interface SubCategoryProps {
  /** Categories below the chosen one. */
  leafCategories: readonly CategoryNode[];
}

export function SubCategoryDetailEntryPoint({ leafCategories }: SubCategoryProps) {
  const { formatMessage } = useIntl();
  const { draft, updateDraft } = useListingDraft();
  const { extractCategoryIdByLevel } = useCategoryTaxonomy();
  const { hide } = useBottomSheetModal();
  const { categoryId = '' } = draft;
  return (
    <ListingDetailsEntryPoint
      title={formatMessage(messages.subCategory)}
      analyticsName={HardCodedMetaDataAnalyticsNames.Category}
      value={leafCategories.find(({ id }) => id === categoryId)?.label ?? undefined}
      sheet={{
        name: 'SubCategoryModal',
        height: '80%',
        testID: 'post-flow.2.sub-category',
        content: () => <SubCategoryModal leafCategories={leafCategories} onClose={hide} />,
        onClear: () => updateDraft(changeCategory(extractCategoryIdByLevel(CategoryLevel.L2, categoryId))),
      }}
      testID="sub-category"
    />
  );
}

function SubCategoryModal({ leafCategories, onClose }: SubCategoryProps & { onClose: () => void }) {
  const { draft, updateDraft } = useListingDraft();
  return (
    <DetailsChoices
      choices={leafCategories.map(({ id, label }) => ({ id, text: label ?? '' }))}
      chosen={[draft.categoryId ?? '']}
      analyticsName={HardCodedMetaDataAnalyticsNames.SubCategory}
      onPress={({ id }) => {
        updateDraft(changeCategory(id));
        onClose();
      }}
      testID="post-flow.2.sub-category"
    />
  );
}
