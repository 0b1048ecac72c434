import { Keyboard, useWindowDimensions } from 'react-native';
import type { EventParams } from '@/analytics/logEvent';
import type { PhoenixItem } from '@/domain/ai-posting/PhoenixItem';
import { PhoenixPostFlowElementNames, PhoenixPostFlowParamsNames } from '@/domain/ai-posting/phoenixNames';
import { getAnalyticLocation, phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { BottomSheet } from '@/kit/core/sheet/BottomSheet';
import { categoryText } from '../form/categoryText';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { PhoenixPostFlowStackNavigator } from './PhoenixPostFlowStackNavigator';

const { PostItemBottomSheet } = PhoenixPostFlowElementNames;

/** Height of the low sheet, which shows its handle, the cover and the summary. */
export const LOW_HEIGHT = 168;
const OPEN_SHARE = 0.92;

const describeAdvice = (item: PhoenixItem, categoryName: string): EventParams => ({
  bottom_sheet_state: PhoenixPostFlowParamsNames.PostItemBottomSheetExtended,
  generated_price: item.priceRecommendation?.recommendedPrice ?? '',
  generated_title: item.titleRecommendation ?? '',
  generated_description: item.descriptionRecommendation?.slice(0, 100) ?? '',
  suggested_condition: item.condition,
  suggested_category_enforced: item.forcedCategory,
  suggested_category_id: item.categoryId,
  suggested_category_name: categoryName,
  ...getAnalyticLocation(item.location),
});

/** The listing below the camera: low as a summary, open as a form. */
export function PhoenixBottomSheet() {
  const flow = usePhoenixPostFlow();
  const { item, loadingItem, loadingPriceRecommendation, bottomSheetIndex } = flow;
  const { getCategory } = useCategoryTaxonomy();
  const { height } = useWindowDimensions();

  function change(index: number) {
    Keyboard.dismiss();
    const data_loading = loadingPriceRecommendation || loadingItem;
    if (index === 1) {
      phoenixTrackers.trackPhoenixUIExpandEvent(PostItemBottomSheet, { data_loading });
      if (item.titleRecommendation && item.priceRecommendation) {
        phoenixTrackers.trackPhoenixUIShowEvent(PostItemBottomSheet, {
          data_loading,
          ...describeAdvice(item, categoryText(getCategory, item.categoryId)),
        });
      }
    } else if (index === 0 && bottomSheetIndex !== -1) {
      phoenixTrackers.trackPhoenixUICollapseEvent(PostItemBottomSheet);
    }
    flow.setBottomSheetIndex(index);
  }

  return (
    <BottomSheet
      portal={false}
      restsAt={0}
      // Heights are whole pixels: between two of them the screen below would shine through.
      snapPoints={[LOW_HEIGHT, Math.round(height * OPEN_SHARE)]}
      enableDynamicSizing={false}
      enablePanDownToClose={false}
      keyboardBehavior="extend"
      onChange={change}
      testId="PhoenixBottomSheet"
    >
      <PhoenixPostFlowStackNavigator />
    </BottomSheet>
  );
}
