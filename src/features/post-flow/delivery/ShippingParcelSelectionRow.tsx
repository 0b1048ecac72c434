import { LDPostFlowAnalyticsStep4 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep4';
import { PostFlowStepFourElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import type { ShippingPostingInfoFragment } from '@/graphql/generated/post-flow';
import { Box } from '@/kit/core/Box';
import { Collapse } from '@/kit/core/content/Collapse';
import { Radio } from '@/kit/core/form/Choice';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDSVG } from '@/kit/native/LDSVG';
import { usePostFlowInputValidationResult } from '../validation/PostFlowInputValidationProvider';

type Parcel = NonNullable<ShippingPostingInfoFragment['parcels']>[number];

const picture = { width: 84, height: 48 };

export function ShippingParcelSelectionRow({ parcel }: { parcel: Parcel }) {
  const styles = useStyles();
  const { draft, updateDraft } = useListingDraft();
  const { updateFlowState } = useListingFlowState();
  const { clearValidationError } = usePostFlowInputValidationResult('shippingParcel');
  const { id, imageTitle, imageSubTitle, imageDescription, imageUrl } = parcel;
  const isChosen = draft.parcelId === id;
  const log = (track: typeof LDPostFlowAnalyticsStep4.trackShowEvent) =>
    track(PostFlowStepFourElement.PackageSizeListItem, AnalyticsElementType.Cell, imageTitle ?? undefined);
  useLogOnce(() => log(LDPostFlowAnalyticsStep4.trackShowEvent));

  const choose = () => {
    if (isChosen) return;
    log(LDPostFlowAnalyticsStep4.trackClickEvent);
    updateDraft({ parcelId: id });
    updateFlowState({ packageSize: imageTitle ?? undefined });
    clearValidationError();
  };

  return (
    <Radio
      value={id}
      checked={isChosen}
      onChange={choose}
      testId={`post-flow.4.package.${imageTitle?.toLowerCase()}`}
      cx={styles.row}
    >
      <Box cx={styles.texts}>
        <Text variant="secondaryBody2">{imageTitle}</Text>
        <Text variant="tertiaryBody2">{imageSubTitle}</Text>
        <Collapse in={isChosen}>
          <Text variant="tertiaryBody2">{imageDescription}</Text>
        </Collapse>
      </Box>
      {imageUrl && <LDSVG remoteSVG={{ uri: imageUrl, size: picture }} />}
    </Radio>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { paddingVertical: spacing(1) },
  texts: { flex: 1, gap: spacing(0.5) },
}));
