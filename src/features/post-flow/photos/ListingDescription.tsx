import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import { type TextInputInstance, useWindowDimensions } from 'react-native';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { Input } from '@/kit/core/form/Input';
import { doneBar } from '@/kit/native/doneBar';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { photoMessages as messages } from './photos.messages';

const LONGEST_DESCRIPTION = 5000;
const LOW_WINDOW = 600;
const testID = 'post-flow-screen.1.description';

interface ListingDescriptionProps {
  inputRef?: Ref<TextInputInstance>;
  onFocus?: () => void;
}

export function ListingDescription({ inputRef, onFocus }: ListingDescriptionProps) {
  const { formatMessage } = useIntl();
  const { height } = useWindowDimensions();
  const { draft, updateDraft } = useListingDraft();
  const heading = formatMessage(messages.description);
  return (
    <LDStack direction="column" childSeparationStep={2} baseTestID={testID}>
      <LDStack direction="row" childSeparationStep={1}>
        <LDText textType="primaryBody1">{heading}</LDText>
        <LDText color="secondary">{formatMessage(messages.optional)}</LDText>
      </LDStack>
      <Input
        inputRef={inputRef}
        onFocus={onFocus}
        keyboardBar={doneBar}
        aria-label={heading}
        value={draft.postDescription ?? ''}
        onChange={({ target }) => updateDraft({ postDescription: target.value })}
        placeholder={formatMessage(messages.descriptionHint)}
        autoCapitalize="sentences"
        multiline
        fullWidth
        rows={height < LOW_WINDOW ? 2 : 4}
        rowsMax={6}
        maxLength={LONGEST_DESCRIPTION}
        testId={`${testID}.input`}
      />
    </LDStack>
  );
}
