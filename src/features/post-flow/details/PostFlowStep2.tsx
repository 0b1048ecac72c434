import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep2 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep2';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useLogOnce } from '@/analytics/useLogOnce';
import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import { CategoryLevel } from '@/domain/categories/categoryTree';
import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Spinner } from '@/kit/core/Spinner';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { useDidFocusOnPostFlowStep } from '../flow/useDidFocusOnPostFlowStep';
import { PostFlowScreenContainer } from '../frame/PostFlowScreenContainer';
import { CarsAndTrucksAttributeEntryPoints } from '../vehicle/CarsAndTrucksAttributeEntryPoints';
import { CategoryDetailEntryPoint } from './CategoryDetailEntryPoint';
import { ConditionDetailEntryPoint } from './ConditionDetailEntryPoint';
import { DynamicAttributeEntryPoint } from './DynamicAttributeEntryPoint';
import { detailsMessages as messages } from './details.messages';
import { SubCategoryDetailEntryPoint } from './SubCategoryDetailEntryPoint';
import { useDynamicCategoryAttributes } from './useDynamicCategoryAttributes';

/** Step of posting that asks for the item's category and details. */
export function PostFlowStep2() {
  const { draft } = useListingDraft();
  const { categoryId = '' } = draft;
  const { getCategory, getChildCategories, extractCategoryIdByLevel } = useCategoryTaxonomy();
  const [category] = getCategory(extractCategoryIdByLevel(CategoryLevel.L2, categoryId) ?? '');
  const leafCategories = getChildCategories(category) ?? [];
  useDidFocusOnPostFlowStep(PostFlowStep.Details);
  useLogOnce(() =>
    LDPostFlowAnalyticsStep2.trackOnShown(JSON.stringify(draft.dynamicAttributes), draft.condition),
  );
  return (
    <PostFlowScreenContainer baseTestID="post-flow-screen.2" marginTopStep={2}>
      <CategoryDetailEntryPoint />
      {leafCategories.length > 0 && <SubCategoryDetailEntryPoint leafCategories={leafCategories} />}
      <ConditionDetailEntryPoint />
      {isCarsAndTrucks(categoryId) ? <CarsAndTrucksAttributeEntryPoints /> : <AttributeRows />}
    </PostFlowScreenContainer>
  );
}

function AttributeRows() {
  const { formatMessage } = useIntl();
  const { attributes, isLoadingAttributes, attributeLoadDidFailError, retryLoadingCategoryAttributes } =
    useDynamicCategoryAttributes();
  return (
    <>
      {attributes.map((attribute) => (
        <DynamicAttributeEntryPoint key={attribute.attributeName} attribute={attribute} />
      ))}
      {isLoadingAttributes && <Spinner cx={{ padding: 24 }} />}
      {attributeLoadDidFailError && !isLoadingAttributes && (
        <LDCommonErrorState
          title=""
          subtitle={formatMessage(messages.loadFailed)}
          buttonTitle={formatMessage(commonActions.tryAgain)}
          buttonHandler={retryLoadingCategoryAttributes}
          error={attributeLoadDidFailError}
        />
      )}
    </>
  );
}
