import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';
import { root } from './root.mjs';

const endings = ['.ts', '.tsx', '.web.ts', '.web.tsx', '.ios.ts', '.ios.tsx'];
const imports = /(?:from|import|require)\s*\(?\s*'((?:@\/|\.)[^'\n]+)'/g;
/** A whole folder at once, as a page of all icons takes them. */
const folders = /require\.context\('([^']+)', false, \/(.+)\/\)/g;

/** The forms of a module for browser and phones stand beside each other: whoever asks for one may get any. */
const filesOf = (path) =>
  [path, ...endings.map((ending) => path + ending)].filter(
    (file) => existsSync(join(root, file)) && statSync(join(root, file)).isFile(),
  );

const importsOf = (file) => {
  const text = readFileSync(join(root, file), 'utf8');
  const near = (name) => normalize(join(dirname(file), name));
  return [
    ...[...text.matchAll(imports)].flatMap(([, name]) =>
      filesOf(name.startsWith('@/') ? `src/${name.slice(2)}` : near(name)),
    ),
    ...[...text.matchAll(folders)].flatMap(([, folder, pattern]) =>
      readdirSync(join(root, near(folder)))
        .filter((name) => new RegExp(pattern).test(`./${name}`))
        .map((name) => near(join(folder, name))),
    ),
  ];
};

const reach = (entries) => {
  const reached = new Set(entries);
  for (const file of reached) {
    if (/\.tsx?$/.test(file)) for (const next of importsOf(file)) reached.add(next);
  }
  return reached;
};

const isPreview = (file) => /\.preview\.tsx$/.test(file);
const isTest = (file) => /\.test\.|\/testing\/|\/codegen\//.test(file);

/** What of the app no screen leads to, each with whether a preview shows it. */
export const findSpareParts = () => {
  const files = readdirSync(join(root, 'src'), { recursive: true })
    .map((name) => join('src', name))
    .filter((name) => /\.tsx?$/.test(name) && !name.endsWith('.d.ts') && !name.includes('/generated/'));
  const used = reach(['index.ts']);
  const shown = reach(files.filter(isPreview));
  return files
    .filter((file) => !used.has(file) && !isPreview(file) && !isTest(file))
    .map((file) => ({ file, isShown: shown.has(file) }));
};
