import { useIntl } from 'react-intl';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { getTextForCondition } from '@/domain/selling/getTextForCondition';
import { ListingCondition } from '@/graphql/generated/schema';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { HardCodedMetaDataAnalyticsNames } from './analyticsNames';
import { DetailsChoices } from './DetailsChoices';
import { detailsMessages as messages } from './details.messages';
import { ListingDetailsEntryPoint } from './ListingDetailsEntryPoint';

/** Conditions of an item, the best first. */
export const CONDITION_STEPS = [
  ListingCondition.New,
  ListingCondition.Refurbished,
  ListingCondition.OpenBox,
  ListingCondition.Used,
  ListingCondition.Broken,
  ListingCondition.Other,
];

export function ConditionDetailEntryPoint() {
  const { formatMessage } = useIntl();
  const { draft } = useListingDraft();
  const { hide } = useBottomSheetModal();
  return (
    <ListingDetailsEntryPoint
      title={formatMessage(messages.condition)}
      analyticsName={HardCodedMetaDataAnalyticsNames.Condition}
      value={getTextForCondition(draft.condition, draft.categoryId)}
      required
      sheet={{
        name: 'ConditionSelectModal',
        height: 480,
        testID: 'post-flow.2.condition',
        content: () => <ConditionSelectModal onClose={hide} />,
      }}
      testID="condition"
    />
  );
}

function ConditionSelectModal({ onClose }: { onClose: () => void }) {
  const { draft, updateDraft } = useListingDraft();
  return (
    <DetailsChoices
      choices={CONDITION_STEPS.map((id) => ({ id, text: getTextForCondition(id, draft.categoryId) }))}
      chosen={[draft.condition]}
      analyticsName={HardCodedMetaDataAnalyticsNames.Condition}
      onPress={({ id }) => {
        const condition = CONDITION_STEPS.find((step) => step === id);
        if (condition) updateDraft({ condition });
        onClose();
      }}
      testID="post-flow.2.condition"
    />
  );
}
