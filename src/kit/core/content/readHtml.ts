import { Parser } from 'htmlparser2';

/** A run of text with one look. */
export interface HtmlRun {
  /** Position of the run in the HTML. */
  start: number;
  text: string;
  isBold?: boolean;
  isItalic?: boolean;
  /** Address of a link. */
  address?: string;
}

export interface HtmlBlock {
  kind: 'text' | 'heading' | 'item';
  /** Number or dot before a list item. */
  marker?: string;
  runs: [HtmlRun, ...HtmlRun[]];
}

const headings = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
const blocks = new Set(
  ['p', 'div', 'section', 'article', 'header', 'footer', 'main', 'blockquote', 'ul', 'ol', 'li', 'hr'].concat(
    ['table', 'thead', 'tbody', 'tr', 'pre', 'dl', 'dt', 'dd', 'center', 'address'],
    headings,
  ),
);
const inline = new Set(
  ['span', 'a', 'b', 'strong', 'i', 'em', 'u', 's', 'small', 'sub', 'sup', 'br', 'td', 'th'].concat([
    'font',
    'abbr',
    'code',
    'cite',
    'q',
    'mark',
    'time',
    'label',
    'html',
    'body',
  ]),
);
const bold = new Set(['b', 'strong', 'th', 'dt']);
const italic = new Set(['i', 'em', 'cite']);

const isAddress = (href = '') => /^(https?:\/\/|mailto:|tel:)/i.test(href);

interface Element {
  name: string;
  look: Omit<HtmlRun, 'text' | 'start'>;
  /** How many items a list has had. */
  items: number;
}

/**
 * Reads the text of HTML that others wrote. Elements that aren't known as text go with all that they hold, and
 * of attributes only the address of a link counts.
 */
export function readHtml(html: string): HtmlBlock[] {
  const result: HtmlBlock[] = [];
  const open: Element[] = [];
  let unknownDepth = 0;
  let lastLook: Element['look'] | undefined;
  /** Block that the next text begins; `undefined` while a block goes on. */
  let next: Pick<HtmlBlock, 'kind' | 'marker'> | undefined = { kind: 'text' };

  const add = (text: string) => {
    const runs = next ? undefined : result.at(-1)?.runs;
    const before = runs?.at(-1);
    const isLineStart = !before || /\s$/.test(before.text);
    const visible = isLineStart ? text.replace(/^ /, '') : text;
    if (!visible) return;
    const look = open.at(-1)?.look;
    const run = { start: parser.startIndex, text: visible, ...look };
    // The parser hands a text on in pieces, as at each "&amp;".
    if (before && look === lastLook) before.text += visible;
    else if (runs) runs.push(run);
    else result.push({ kind: 'text', ...next, runs: [run] });
    next = undefined;
    lastLook = look;
  };

  const parser = new Parser({
    onopentag(name, { href }) {
      if (unknownDepth > 0 || !(blocks.has(name) || inline.has(name))) {
        unknownDepth += 1;
        return;
      }
      const list = open.findLast((element) => element.name === 'ul' || element.name === 'ol');
      const look = { ...open.at(-1)?.look };
      if (bold.has(name)) look.isBold = true;
      if (italic.has(name)) look.isItalic = true;
      if (name === 'a' && isAddress(href)) look.address = href;
      open.push({ name, look, items: 0 });

      if (name === 'br') add('\n');
      else if (name === 'td' || name === 'th') add(' ');
      else if (headings.includes(name)) next = { kind: 'heading' };
      else if (name === 'li') {
        if (list) list.items += 1;
        next = { kind: 'item', marker: list?.name === 'ol' ? `${list.items}.` : '•' };
      } else if (blocks.has(name)) next ??= { kind: 'text' };
    },
    ontext(text) {
      if (unknownDepth === 0) add(text.replace(/\s+/g, ' '));
    },
    onclosetag(name) {
      if (unknownDepth > 0) {
        unknownDepth -= 1;
        return;
      }
      open.pop();
      if (blocks.has(name)) next = { kind: 'text' };
    },
  });
  parser.end(html);
  return result;
}
