import { $generateHtmlFromNodes } from '@lexical/html';
import { ListItemNode, ListNode } from '@lexical/list';
import { LexicalComposer } from '@lexical/react/LexicalComposer';
import { HistoryPlugin } from '@lexical/react/LexicalHistoryPlugin';
import { ListPlugin } from '@lexical/react/LexicalListPlugin';
import { OnChangePlugin } from '@lexical/react/LexicalOnChangePlugin';
import { $getRoot, type LexicalEditor } from 'lexical';
import { useState } from 'react';
import { logError } from '@/platform/debugLog';
import { Box } from '../Box';
import { makeStyles } from '../theme/makeStyles';
import { ContentValuePlugin } from './ContentValuePlugin.web';
import { EditingArea } from './EditingArea.web';
import { MaxLengthPlugin } from './MaxLengthPlugin.web';
import type { TextEditorProps } from './TextEditor';
import { ToolbarPlugin } from './ToolbarPlugin.web';
import { useEditorTheme } from './useEditorTheme.web';

const nodes = [ListNode, ListItemNode];
const onError = (error: Error) => logError(error, 'Editor error occurred');

/** Styles that only browsers know: people can drag the field higher. */
const resizable = { minWidth: 0, resize: 'vertical', overflowY: 'auto' };

/** Takes text with bold, italic and bulleted lists. */
export function TextEditor({
  id,
  placeholder,
  value,
  onChange,
  onBlur,
  maxLength,
  rows = 10,
  cx,
  testId,
}: TextEditorProps) {
  const styles = useStyles();
  const theme = useEditorTheme();
  const [isFocused, setIsFocused] = useState(false);
  const report = (editor: LexicalEditor) =>
    editor.read(() => onChange?.($generateHtmlFromNodes(editor), $getRoot().getTextContent()));

  return (
    <LexicalComposer initialConfig={{ namespace: 'LdRtfEditor', theme, nodes, onError }}>
      <Box
        onFocus={() => setIsFocused(true)}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        cx={[styles.root, resizable, isFocused && styles.focused, cx]}
        testId={testId}
      >
        <ToolbarPlugin testId={testId && `${testId}Toolbar`} />
        <EditingArea id={id} placeholder={placeholder} rows={rows} testId={testId} />
        <ListPlugin />
        <HistoryPlugin />
        <OnChangePlugin ignoreSelectionChange onChange={(_, editor) => report(editor)} />
        {maxLength ? <MaxLengthPlugin maxLength={maxLength} /> : null}
        <ContentValuePlugin content={value} onLoad={report} />
      </Box>
    </LexicalComposer>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    gap: spacing(1),
    borderWidth: 1,
    borderColor: palette.common.limestone,
    borderRadius: spacing(0.5),
  },
  focused: { borderColor: palette.common.rorazodOrura },
}));
