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

/** The forms of a module for browser and phones count as one file. */
const moduleOf = (file) => file.replace(/(\.web|\.ios|\.android)?\.tsx?$/, '');

const definitions = /^export (?:async )?(?:const|function|class|enum) (\w+)/gm;

/** Where each word of some files stands: the modules that have it. */
const indexWords = (files) => {
  const places = new Map();
  for (const file of files) {
    for (const word of new Set(readFileSync(join(root, file), 'utf8').match(/\w+/g))) {
      places.set(word, (places.get(word) ?? new Set()).add(moduleOf(file)));
    }
  }
  return places;
};

/** What used files define for others, though only tests, previews and spare parts name it. */
const findSpareNames = (files, usedFiles, shownFiles) => {
  const used = indexWords(usedFiles);
  const shown = indexWords(shownFiles);
  return files.flatMap((file) => {
    const text = readFileSync(join(root, file), 'utf8');
    return [...text.matchAll(definitions)]
      .map(([, name]) => name)
      .filter(
        (name) => used.get(name).size === 1 && text.match(new RegExp(`\\b${name}\\b`, 'g')).length === 1,
      )
      .map((name) => ({ file: `${file}#${name}`, isShown: shown.has(name) }));
  });
};

/** What of the app no screen leads to, each with whether a preview shows it. */
export const findSpareParts = () => {
  const files = readdirSync(join(root, 'src'), { recursive: true })
    .map((name) => join('src', name))
    .filter((name) => /\.tsx?$/.test(name) && !name.endsWith('.d.ts') && !name.includes('/generated/'));
  const used = reach(['index.ts']);
  const shown = reach(files.filter(isPreview));
  const parts = files.filter((file) => !isPreview(file) && !isTest(file));
  const scripts = (reached) => [...reached].filter((file) => /\.tsx?$/.test(file));
  return [
    ...parts.filter((file) => !used.has(file)).map((file) => ({ file, isShown: shown.has(file) })),
    ...findSpareNames(
      parts.filter((file) => used.has(file)),
      // The local backend takes names of the app, such as those of search parameters.
      [...scripts(used), ...scripts(reach(['backend/main.ts']))],
      scripts(shown).filter((file) => !used.has(file)),
    ),
  ];
};
