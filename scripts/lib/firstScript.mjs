import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { join } from 'node:path';
import { sourceOf } from './firstDownload.mjs';

/** Module that runs as soon as its own part has arrived, before the app. */
const AHEAD = 'src/app/listingsAhead.ts';

/** Bytes that it may bring along: each ten thousand more show the first listings some milliseconds later. */
const MOST_AHEAD = 250_000;

/** Parts that hold the rest. */
const PARTS = 3;

/** Chromium compiles a script that begins so while it arrives, on another core, and not at each function's first call. */
const compileAtOnce = '//# allFunctionsCalledOnLoad';

/** A module's last line: its number, and those of what it needs; `paths` names what comes later. */
const moduleEnd = /\},(\d+),(\{.*\}|\[.*\])\);$/;

const needsOf = ({ paths = {}, ...needs }) =>
  Object.values(needs).filter((id) => id !== null && !(id in paths));

/** Modules with the lines that they fill. What follows the last one starts the app. */
function readModules(lines) {
  const modules = new Map();
  let start = 0;
  for (const [number, line] of lines.entries()) {
    if (line.startsWith('__d(')) start = number;
    const [, id, needs] = line.match(moduleEnd) ?? [];
    if (id) modules.set(Number(id), { start, end: number + 1, needs: needsOf(JSON.parse(needs)) });
  }
  return modules;
}

function withAllNeeded(modules, ids) {
  const found = new Set(ids);
  for (const id of found) for (const needed of modules.get(id)?.needs ?? []) found.add(needed);
  return found;
}

/** The part of each line. The rest is cut into parts of about equal weight; a module is never cut. */
function partLines(lines, modules, ahead) {
  const parts = new Map();
  const rest = [...modules].filter(([id]) => !ahead.has(id)).map(([, module]) => module);
  const sizeOf = ({ start, end }) => lines.slice(start, end).join().length;
  const share = rest.reduce((sum, module) => sum + sizeOf(module), 0) / PARTS;
  let size = 0;
  for (const module of rest) {
    for (let line = module.start; line < module.end; line++) parts.set(line, 1 + Math.floor(size / share));
    size += sizeOf(module);
  }
  for (const id of ahead) {
    const { start, end } = modules.get(id);
    for (let line = start; line < end; line++) parts.set(line, 0);
  }
  return lines.map((_, line) => parts.get(line) ?? PARTS);
}

/**
 * Cuts the script that holds the first screen into parts, which browsers compile side by side. The first is smaller,
 * and asks for Home's listings while the others are on their way. Every line keeps its number, so that one source map
 * goes on serving all of them.
 */
export const cutFirstScript = (folder) => {
  const pageFile = join(folder, 'index.html');
  const page = readFileSync(pageFile, 'utf8');
  const [tag, path] = page.match(/<script src="([^"]+\/index-[^"]+)\.js" defer><\/script>/);
  const file = join(folder, `${path}.js`);
  const lines = readFileSync(file, 'utf8').split('\n');
  const mapName = lines.findIndex((line) => line.startsWith('//# sourceMappingURL='));
  const [mapLine] = mapName < 0 ? [''] : lines.splice(mapName);
  const map = JSON.parse(readFileSync(`${file}.map`, 'utf8'));

  const modules = readModules(lines);
  const sources = new SourceMap(map);
  const [aheadId] = [...modules].find(([, { start }]) =>
    sourceOf(sources, start, lines[start])?.endsWith(AHEAD),
  );
  const starts = lines.filter((line) => line.startsWith('__r(')).slice(0, -1);
  const ahead = withAllNeeded(modules, [
    ...starts.map((line) => Number.parseInt(line.slice(4), 10)),
    aheadId,
  ]);
  const places = partLines(lines, modules, ahead);
  const weight = lines.filter((_, number) => places[number] === 0).join().length;
  if (weight > MOST_AHEAD) {
    throw new Error(
      `${AHEAD} asks for the first listings, and now imports ${weight} bytes of ${MOST_AHEAD}.`,
    );
  }

  const tags = Array.from({ length: PARTS + 1 }, (_, part) => {
    const own = lines.map((line, number) => (places[number] === part ? line : ''));
    const start = part === 0 ? [...starts, `__r(${aheadId});`] : [];
    const text = [compileAtOnce, own.join('\n').trimEnd(), ...start, mapLine].join('\n');
    writeFileSync(join(folder, `${path}-${part}.js`), text);
    return `<script src="${path}-${part}.js" defer></script>`;
  });
  rmSync(file);
  writeFileSync(pageFile, page.replace(tag, tags.join('')));
  // The first line is new.
  writeFileSync(`${file}.map`, JSON.stringify({ ...map, mappings: `;${map.mappings}` }));
};
