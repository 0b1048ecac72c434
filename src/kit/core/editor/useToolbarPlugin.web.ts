import { $isListNode, INSERT_UNORDERED_LIST_COMMAND, REMOVE_LIST_COMMAND } from '@lexical/list';
import { useLexicalComposerContext } from '@lexical/react/LexicalComposerContext';
import {
  $findMatchingParent,
  $getSelection,
  $isRangeSelection,
  FORMAT_TEXT_COMMAND,
  type LexicalEditor,
  type RangeSelection,
} from 'lexical';
import { useEffect, useState } from 'react';

/** The kind of the block that the selection begins in; for lists, of the innermost one. */
function $getBlockType(editor: LexicalEditor, selection: RangeSelection) {
  const node = selection.anchor.getNode();
  const block = node.getKey() === 'root' ? node : node.getTopLevelElementOrThrow();
  if (!editor.getElementByKey(block.getKey())) return undefined;
  if (!$isListNode(block)) return block.getType();
  return ($findMatchingParent(node, $isListNode) ?? block).getTag();
}

export function useToolbarPlugin() {
  const [editor] = useLexicalComposerContext();
  const [isBold, setIsBold] = useState(false);
  const [isItalic, setIsItalic] = useState(false);
  const [blockType, setBlockType] = useState<string>();

  useEffect(
    () =>
      editor.registerUpdateListener(({ editorState }) =>
        editorState.read(() => {
          const selection = $getSelection();
          if (!$isRangeSelection(selection)) return;
          setIsBold(selection.hasFormat('bold'));
          setIsItalic(selection.hasFormat('italic'));
          const type = $getBlockType(editor, selection);
          if (type) setBlockType(type);
        }),
      ),
    [editor],
  );

  return {
    isBold,
    isItalic,
    blockType,
    onBoldClick: () => editor.dispatchCommand(FORMAT_TEXT_COMMAND, 'bold'),
    onItalicClick: () => editor.dispatchCommand(FORMAT_TEXT_COMMAND, 'italic'),
    onBulletListClick: () =>
      editor.dispatchCommand(
        blockType === 'ul' ? REMOVE_LIST_COMMAND : INSERT_UNORDERED_LIST_COMMAND,
        undefined,
      ),
  };
}
