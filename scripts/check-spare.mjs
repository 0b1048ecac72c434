import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './lib/root.mjs';
import { findSpareParts } from './lib/spareParts.mjs';

/** The list of what no screen leads to. With --write it is made anew. */
const list = join(root, 'previews/spare.txt');
const intro = [
  '# Parts that no screen shows today. Look here before you change one, and before you write another like it.',
  '# "preview": `npm run previews` draws it. "code": only tests or nothing use it.',
  '# "file#name": the file is used, but not what it calls by this name.',
  '# After a change run: node scripts/check-spare.mjs --write',
];

const lines = findSpareParts()
  .map(({ file, isShown }) => `${isShown ? 'preview' : 'code   '}  ${file}`)
  .sort();
const text = `${[...intro, '', ...lines].join('\n')}\n`;

if (process.argv.includes('--write')) writeFileSync(list, text);
else {
  const listed = new Set(readFileSync(list, 'utf8').split('\n'));
  const found = new Set(text.split('\n'));
  const added = [...found].filter((line) => !listed.has(line));
  const gone = [...listed].filter((line) => !found.has(line));
  if (added.length + gone.length > 0) {
    console.error('previews/spare.txt is out of date. Run: node scripts/check-spare.mjs --write');
    for (const line of added) console.error(`  + ${line}`);
    for (const line of gone) console.error(`  - ${line}`);
    process.exit(1);
  }
}
