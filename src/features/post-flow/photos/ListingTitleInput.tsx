import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { TITLE_MAX_CHARACTER_LENGTH } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { Collapse } from '@/kit/core/content/Collapse';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { LDInput, type LDInputHandle } from '@/kit/native/LDInput';
import { LDStack } from '@/kit/native/LDStack';
import { usePostFlowInputValidationResult } from '../validation/PostFlowInputValidationProvider';
import { photoMessages as messages } from './photos.messages';

interface ListingTitleInputProps {
  handleSubmitEditing: () => void;
  onFocus?: () => void;
  baseTestID: string;
  inputRef?: Ref<LDInputHandle>;
}

export function ListingTitleInput({
  handleSubmitEditing,
  onFocus,
  baseTestID,
  inputRef,
}: ListingTitleInputProps) {
  const { formatMessage } = useIntl();
  const { draft, updateDraft } = useListingDraft();
  const { validationErrorText, clearValidationError } = usePostFlowInputValidationResult('title');
  return (
    <LDStack direction="column" childSeparationStep={1}>
      <LDInput
        ref={inputRef}
        title={formatMessage(messages.titleLabel)}
        leftHelperText={formatMessage(messages.titleHelp)}
        error={validationErrorText}
        suppressErrorText
        text={draft.title ?? ''}
        textChangeHandler={(title) => {
          clearValidationError();
          updateDraft({ title });
        }}
        focusHandler={onFocus}
        endEditingHandler={() => LDPostFlowAnalyticsStep1.trackDidEndEditingTitle(draft.title)}
        onSubmitEditing={handleSubmitEditing}
        submitBehavior="submit"
        returnKeyType="next"
        autoCapitalize="words"
        inputCharLimit={TITLE_MAX_CHARACTER_LENGTH}
        baseTestID={`${baseTestID}.listing-title`}
      />
      <Collapse in={Boolean(validationErrorText)}>
        <ErrorText>{validationErrorText}</ErrorText>
      </Collapse>
    </LDStack>
  );
}
