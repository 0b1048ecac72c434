import { type ReactNode, useEffect, useEffectEvent, useId, useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '../Box';
import { extractStringFromChildren } from '../extractString';
import { Input } from '../form/Input';
import { useFormInput } from '../form/useFormInput';
import type { Cx } from '../theme/cx';
import { editorMessages } from './editor.messages';
import { htmlFromText, textFromHtml } from './plainHtml';

export interface TextEditorProps {
  /** Id of the element that takes the text. */
  id?: string;
  placeholder?: ReactNode;
  /** HTML. A later one replaces the text as long as nobody has changed it. */
  value?: string;
  onChange?: (html: string, text: string) => void;
  /** Whenever something in the editor loses the focus. */
  onBlur?: (event: { target: unknown }) => void;
  maxLength?: number;
  rows?: number;
  cx?: Cx;
  testId?: string;
}

/** Phones write plain text: there the formats of a loaded text last until it is changed. */
export function TextEditor({
  id,
  placeholder,
  value = '',
  onChange,
  onBlur,
  maxLength,
  rows = 10,
  cx,
  testId,
}: TextEditorProps) {
  const { formatMessage } = useIntl();
  const ownId = useId();
  const { inputRef } = useFormInput(id ?? ownId);
  const [typed, setTyped] = useState<string>();
  const loaded = textFromHtml(value);

  const reportLoaded = useEffectEvent(() => {
    if (loaded && typed === undefined) onChange?.(value, loaded);
  });
  useEffect(() => {
    if (value) reportLoaded();
  }, [value]);

  return (
    <Box cx={cx} testId={testId}>
      <Input
        id={id}
        aria-label={formatMessage(editorMessages.input)}
        placeholder={extractStringFromChildren(placeholder)}
        multiline
        rows={rows}
        maxLength={maxLength || undefined}
        value={typed ?? loaded}
        onChange={({ target }) => {
          setTyped(target.value);
          onChange?.(htmlFromText(target.value), target.value);
        }}
        onBlur={onBlur}
        inputRef={inputRef}
        testId={testId && `${testId}Input`}
      />
    </Box>
  );
}
