import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep2 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep2';
import { PostFlowStepTwoElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDCategoryBrowseList } from '@/domain/categories/browse/LDCategoryBrowseList';
import { CategoryLevel } from '@/domain/categories/categoryTree';
import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { AutoCategorizationAction } from '@/graphql/generated/schema';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { usePostFlowInputValidationResult } from '../validation/PostFlowInputValidationProvider';
import { HardCodedMetaDataAnalyticsNames } from './analyticsNames';
import { changeCategory } from './changeCategory';
import { enforcedTitleMessage, detailsMessages as messages } from './details.messages';
import { ListingDetailsEntryPoint } from './ListingDetailsEntryPoint';

const useIsCategoryEnforced = () =>
  useListingFlowState().flowState.autoCategory?.action === AutoCategorizationAction.Enforce;

/** The category. Some titles allow only one, and a press then says so. */
export function CategoryDetailEntryPoint() {
  const { formatMessage } = useIntl();
  const { draft } = useListingDraft();
  const { getCategoryAncestorList } = useCategoryTaxonomy();
  const { validationErrorText } = usePostFlowInputValidationResult('category');
  const { hide } = useBottomSheetModal();
  const isEnforced = useIsCategoryEnforced();
  const [first, second] = getCategoryAncestorList(draft.categoryId ?? '').map(({ label }) => label ?? '');

  const explain = () =>
    LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
      title: formatMessage(enforcedTitleMessage, { category: second ?? first ?? '' }),
      body: formatMessage(messages.enforcedBody),
      affirmText: formatMessage(commonActions.ok),
    });

  return (
    <ListingDetailsEntryPoint
      title={formatMessage(messages.category)}
      analyticsName={HardCodedMetaDataAnalyticsNames.Category}
      value={validationErrorText ? undefined : [first, second].filter(Boolean).join(', ')}
      errorText={validationErrorText}
      required
      disabled={isEnforced}
      tapHandler={isEnforced ? explain : undefined}
      sheet={
        isEnforced
          ? undefined
          : {
              name: 'CategorySelectModal',
              height: '91%',
              testID: 'post-flow.2.category',
              content: () => <CategorySelectModal onClose={hide} />,
            }
      }
      testID="category"
    />
  );
}

function CategorySelectModal({ onClose }: { onClose: () => void }) {
  const { draft, updateDraft } = useListingDraft();
  const { extractCategoryIdByLevel } = useCategoryTaxonomy();
  const { clearValidationError } = usePostFlowInputValidationResult('category');
  const isEnforced = useIsCategoryEnforced();
  const { categoryId } = draft;
  useLogOnce(
    () =>
      LDPostFlowAnalyticsStep2.trackCategoryEvent(
        AnalyticsActionType.PreSelect,
        PostFlowStepTwoElement.SelectCategory,
        isEnforced,
        categoryId,
      ),
    categoryId,
  );
  return (
    <LDCategoryBrowseList
      scrollable={false}
      showViewAll={false}
      preSelectedCategoryId={categoryId && extractCategoryIdByLevel(CategoryLevel.L2, categoryId)}
      onCategoryNodeClick={({ id }) => {
        clearValidationError();
        updateDraft(changeCategory(id));
        onClose();
      }}
      testID="post-flow.2.category"
    />
  );
}
