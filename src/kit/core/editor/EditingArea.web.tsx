import { ContentEditable } from '@lexical/react/LexicalContentEditable';
import { LexicalErrorBoundary } from '@lexical/react/LexicalErrorBoundary';
import { RichTextPlugin } from '@lexical/react/LexicalRichTextPlugin';
import { use, useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { extractStringFromChildren } from '../extractString';
import { useFieldDescription } from '../form/FieldMessagesContext';
import { FormFieldsContext } from '../form/FormFieldsContext';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { useTheme } from '../theme/useTheme';
import { editorMessages } from './editor.messages';
import type { TextEditorProps } from './TextEditor';
import { editorStyles } from './useEditorTheme.web';

type EditingAreaProps = Pick<TextEditorProps, 'id' | 'placeholder' | 'testId'> & { rows: number };

/** The editable area of the text editor. */
export function EditingArea({ id, placeholder, rows, testId }: EditingAreaProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { palette, spacing, typography } = useTheme();
  const description = useFieldDescription();
  const input = useRef<HTMLDivElement>(null);
  const form = use(FormFieldsContext);
  useEffect(() => (id ? form?.register(id, { focus: () => input.current?.focus() }) : undefined), [form, id]);

  const { lineHeight, ...type } = typography.body1;
  return (
    <div style={{ position: 'relative' }}>
      <style href="ld-editor" precedence="default">
        {editorStyles}
      </style>
      <RichTextPlugin
        contentEditable={
          <ContentEditable
            ref={input}
            id={id}
            className="ld-editor"
            aria-label={formatMessage(editorMessages.input)}
            aria-multiline
            {...description}
            aria-placeholder={extractStringFromChildren(placeholder) ?? ''}
            placeholder={() =>
              placeholder ? (
                <Text noWrap color="hint" cx={styles.placeholder} testId={testId && `${testId}Placeholder`}>
                  {placeholder}
                </Text>
              ) : null
            }
            data-testid={testId && `${testId}Input`}
            style={{
              ...type,
              boxSizing: 'border-box',
              minHeight: rows * lineHeight,
              padding: `0 ${spacing(2)}px ${spacing(1)}px`,
              lineHeight: `${lineHeight}px`,
              color: palette.text.primary,
              outline: 'none',
              userSelect: 'text',
            }}
          />
        }
        ErrorBoundary={LexicalErrorBoundary}
      />
    </div>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  placeholder: {
    position: 'absolute',
    top: 0,
    left: spacing(2),
    right: spacing(2),
    pointerEvents: 'none',
    userSelect: 'none',
  },
}));
