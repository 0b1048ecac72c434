import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const PARTS = 4;

/** Chromium compiles a script that begins so while it arrives, on another core, and not at each function's first call. */
const compileAtOnce = '//# allFunctionsCalledOnLoad';

/** Lines of about equal weight; a module is never cut, as each begins a line. */
function cut(lines) {
  const share = lines.reduce((sum, { length }) => sum + length, 0) / PARTS;
  const parts = Array.from({ length: PARTS }, () => []);
  let size = 0;
  let part = 0;
  for (const [number, line] of lines.entries()) {
    if (line.startsWith('__d(') && size >= share * (part + 1)) part++;
    parts[part].push({ number, line });
    size += line.length;
  }
  return parts;
}

/**
 * Cuts the script that holds the first screen into parts, which browsers compile side by side. Every line keeps its
 * number, so that one source map goes on serving all of them.
 */
export const cutFirstScript = (folder) => {
  const pageFile = join(folder, 'index.html');
  const page = readFileSync(pageFile, 'utf8');
  const [tag, path] = page.match(/<script src="([^"]+\/index-[^"]+)\.js" defer><\/script>/);
  const file = join(folder, `${path}.js`);
  const lines = readFileSync(file, 'utf8').split('\n');
  const mapName = lines.findIndex((line) => line.startsWith('//# sourceMappingURL='));
  const [mapLine] = mapName < 0 ? [''] : lines.splice(mapName);

  const tags = cut(lines).map((part, index) => {
    const text = [
      compileAtOnce + '\n'.repeat(part[0].number + 1),
      part.map(({ line }) => line).join('\n'),
      `\n${mapLine}`,
    ].join('');
    writeFileSync(join(folder, `${path}-${index}.js`), text);
    return `<script src="${path}-${index}.js" defer></script>`;
  });
  rmSync(file);
  writeFileSync(pageFile, page.replace(tag, tags.join('')));

  // The first line is new.
  if (!existsSync(`${file}.map`)) return;
  const map = JSON.parse(readFileSync(`${file}.map`, 'utf8'));
  writeFileSync(`${file}.map`, JSON.stringify({ ...map, mappings: `;${map.mappings}` }));
};
