import { useField } from 'formik';
import { useIntl } from 'react-intl';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { PhoenixPostFlowElementNames, PhoenixPostFlowScreenNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { LDCategoryBrowseList } from '@/domain/categories/browse/LDCategoryBrowseList';
import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { FormField } from '@/kit/core/form/FormField';
import { MenuBox } from '@/kit/core/form/MenuBox';
import { useFieldHasError } from '@/kit/core/form/useFieldHasError';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { PaywallInfoAlert } from '../paywall/PaywallInfoAlert';
import { formLabels } from '../phoenixPostFlow.messages';
import { categoryText } from './categoryText';
import { useItemForm } from './useItemForm';

const testId = 'PhoenixCategorySelection';

/** The item's category, which can't be changed where the server insists on it. */
export function PhoenixCategorySelection() {
  const { formatMessage } = useIntl();
  const { values, save } = useItemForm();
  const { forcedCategory } = usePhoenixPostFlow().item;
  const description = usePurchasePost().purchasePostData?.overview?.description;
  const { getCategory } = useCategoryTaxonomy();
  const { show, hide } = useBottomSheetModal();
  const [, { error }] = useField('categoryId');
  const hasError = useFieldHasError('categoryId', true);
  const label = formatMessage(formLabels.category);
  const value = categoryText(getCategory, values.categoryId);

  function choose(categoryId: string) {
    save({ categoryId });
    phoenixTrackers.trackPhoenixUIClickEvent(PhoenixPostFlowElementNames.PostItemCategoryField, {
      screen_name: PhoenixPostFlowScreenNames.PostFlowItemForm,
      element_type: AnalyticsElementType.TextField,
      category_id: categoryId,
      category_name: categoryText(getCategory, categoryId),
    });
    hide();
  }

  const open = () =>
    show({
      name: label,
      title: label,
      isMenu: true,
      snapPoints: ['90%'],
      ScreenContentProps: { cx: { flexGrow: 1 } },
      BottomSheetProps: { keyboardBehavior: 'extend' },
      content: () => (
        <LDCategoryBrowseList
          scrollable={false}
          showViewAll={false}
          preSelectedCategoryId={values.categoryId}
          onCategoryNodeClick={({ id }) => choose(id)}
          testID={testId}
        />
      ),
    });

  return (
    <>
      <FormField id="categoryId" label={label} error={hasError && error} testId={testId}>
        <MenuBox
          aria-label={value ? `${label}, ${value}` : label}
          aria-haspopup="dialog"
          value={value}
          error={hasError}
          disabled={forcedCategory}
          onClick={open}
          testId={`${testId}Button`}
        />
      </FormField>
      {description && <PaywallInfoAlert description={description} />}
    </>
  );
}
