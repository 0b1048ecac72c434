import { LDPostFlowAnalyticsStep2 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep2';
import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { OS } from '@/platform/device/os';
import { DynamicAttributeSimpleSelectModal } from './DynamicAttributeSimpleSelectModal';
import { DynamicAttributeSimpleTextEntryModal } from './DynamicAttributeSimpleTextEntryModal';
import { ListingDetailsEntryPoint } from './ListingDetailsEntryPoint';
import { useAttributeValue } from './useAttributeValue';
import type { CategoryAttribute } from './useDynamicCategoryAttributes';

/** An attribute that the server defines: picked from a list, or written where it has none. */
export function DynamicAttributeEntryPoint({ attribute }: { attribute: CategoryAttribute }) {
  const { attributeName, uiAttributeName, values } = attribute;
  const { draft } = useListingDraft();
  const { setValues } = useAttributeValue(attributeName);
  const { hide } = useBottomSheetModal();
  const testID = attributeName.toLowerCase().replace(' ', '-');
  const isList = Boolean(values?.length);
  return (
    <ListingDetailsEntryPoint
      title={uiAttributeName ?? attributeName}
      analyticsName={attributeName}
      value={[draft.dynamicAttributes[attributeName] ?? []].flat().join(', ')}
      sheet={{
        name: isList ? 'DynamicAttributeSimpleSelectModal' : 'DynamicAttributeSimpleTextEntryModal',
        height: isList ? '91%' : OS === 'ios' ? '40%' : '50%',
        testID,
        content: () =>
          isList ? (
            <DynamicAttributeSimpleSelectModal attribute={attribute} onClose={hide} />
          ) : (
            <DynamicAttributeSimpleTextEntryModal attribute={attribute} onClose={hide} />
          ),
        onClose: () =>
          LDPostFlowAnalyticsStep2.trackMetaDataModalNavigation(
            AnalyticsActionType.Click,
            AnalyticsElementType.Icon,
            PostFlowElement.Close,
          ),
        onClear: () => setValues([]),
      }}
      testID={testID}
    />
  );
}
