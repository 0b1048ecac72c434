import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDFlex } from '@/kit/native/LDFlex';
import { useDraftLoadingState } from '../flow/PostFlowDraftLoadingContext';

/** Placeholder or error in place of a step's content until the listing to edit is there. */
export function LDPostFlowEditLoadingOrErrorState({ baseTestID }: { baseTestID?: string }) {
  const { isLoadingItemToEdit, failedToLoadItemError, retry } = useDraftLoadingState();
  return (
    <LDFlex direction="column" grow={1} axisDistribution="center" crossAxisDistribution="center">
      {isLoadingItemToEdit && <LDActivityIndicator size="large" baseTestID={baseTestID} />}
      {failedToLoadItemError && (
        <LDCommonErrorState error={failedToLoadItemError} buttonHandler={retry} baseTestID={baseTestID} />
      )}
    </LDFlex>
  );
}
