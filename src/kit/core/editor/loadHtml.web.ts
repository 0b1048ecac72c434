import { $generateNodesFromDOM } from '@lexical/html';
import { $createParagraphNode, $getRoot, $getSelection, type LexicalEditor } from 'lexical';

/**
 * Puts HTML that others wrote in the place of what the editor holds. A parsed page that no window shows neither runs
 * nor loads anything, and the editor takes only the texts, formats and lists that it knows.
 */
export function $loadHtml(editor: LexicalEditor, html: string) {
  const page = new DOMParser().parseFromString(html, 'text/html');
  // Loose text gets its paragraph from the block around it.
  const block = page.createElement('div');
  block.append(...page.body.childNodes);
  page.body.append(block);
  const nodes = $generateNodesFromDOM(editor, page);

  const hasCaret = $getSelection() !== null;
  const root = $getRoot();
  root.clear();
  root.append(...(nodes.length > 0 ? nodes : [$createParagraphNode()]));
  if (hasCaret) root.selectEnd();
}
