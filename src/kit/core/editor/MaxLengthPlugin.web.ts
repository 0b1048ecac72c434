import { useLexicalComposerContext } from '@lexical/react/LexicalComposerContext';
import { $addUpdateTag, $getRoot, HISTORY_MERGE_TAG, RootNode } from 'lexical';
import { useEffect } from 'react';
import { $trimText } from './trimText.web';

export function MaxLengthPlugin({ maxLength }: { maxLength: number }) {
  const [editor] = useLexicalComposerContext();
  useEffect(
    () =>
      editor.registerNodeTransform(RootNode, (root) => {
        // Words that a keyboard still composes are counted once they are finished.
        if (editor.isComposing() || root.getTextContentSize() <= maxLength) return;
        $trimText(maxLength);
        const before = editor.getEditorState().read(() => $getRoot().getTextContent());
        // Typing that was refused as a whole adds no step to undo.
        if (root.getTextContent() === before) $addUpdateTag(HISTORY_MERGE_TAG);
      }),
    [editor, maxLength],
  );
  return null;
}
