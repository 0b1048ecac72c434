import { readHtml } from '../content/readHtml';

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

/** The text of HTML that others wrote, a line for each paragraph and item. */
export const textFromHtml = (html: string) =>
  readHtml(html)
    .map(({ marker, runs }) => `${marker ? `${marker} ` : ''}${runs.map(({ text }) => text).join('')}`)
    .join('\n');

/** A paragraph for each line. */
export const htmlFromText = (text: string) =>
  text
    .split('\n')
    .map((line) => `<p>${line.replace(/[&<>]/g, (character) => entities[character] ?? '') || '<br>'}</p>`)
    .join('');
