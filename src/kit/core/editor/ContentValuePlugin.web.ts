import { $generateHtmlFromNodes } from '@lexical/html';
import { useLexicalComposerContext } from '@lexical/react/LexicalComposerContext';
import { HISTORY_MERGE_TAG, type LexicalEditor } from 'lexical';
import { useEffect, useEffectEvent, useRef } from 'react';
import { $loadHtml } from './loadHtml.web';

interface ContentValuePluginProps {
  content?: string;
  onLoad: (editor: LexicalEditor) => void;
}

/** Puts HTML into the editor; a later one only as long as nobody has changed the last. */
export function ContentValuePlugin({ content = '', onLoad }: ContentValuePluginProps) {
  const [editor] = useLexicalComposerContext();
  /** Content loaded last, and the HTML that the editor made of it. */
  const loaded = useRef<{ content: string; html?: string }>({ content: '' });
  const tellLoaded = useEffectEvent(onLoad);

  useEffect(() => {
    const held = () => editor.read(() => $generateHtmlFromNodes(editor));
    const current = held();
    loaded.current.html ??= current;
    const isChanged = current !== loaded.current.html;
    if (isChanged || content === current || content === loaded.current.content) return;
    // Undo ends at the loaded text, not at an empty one.
    editor.update(() => $loadHtml(editor, content), { discrete: true, tag: HISTORY_MERGE_TAG });
    loaded.current = { content, html: held() };
    tellLoaded(editor);
  }, [editor, content]);

  return null;
}
