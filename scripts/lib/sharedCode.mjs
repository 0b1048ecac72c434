import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const sharedScript = /<script src="([^"]+\/__common-[^"]+)" defer><\/script>/;

/** A module's last line: its number, and the numbers of what it needs with the `paths` to scripts that come later. */
const moduleEnd = /\},(\d+),(\{.*\}|\[.*\])\);$/gm;
const lazyImport = /([\w$]+)\[(\d+)\],\1\.paths\b/g;

const readScript = (folder, path) => {
  const text = readFileSync(join(folder, path), 'utf8');
  const modules = new Set([...text.matchAll(moduleEnd)].map(([, id]) => Number(id)));
  if (modules.size !== (text.match(/^__d\(/gm) ?? []).length)
    throw new Error(`${path} has modules of another form`);
  return [path, { text, modules }];
};

/**
 * The bundler takes what several screens share for loaded, and names no script for an `import()` of it. An empty name
 * stands for the shared script alone. What no script holds fails the build, not the person who needs it.
 */
const nameSharedCode = (folder, sharedPath) => {
  const web = '/_expo/static/js/web/';
  const scripts = new Map(
    readdirSync(join(folder, web))
      .filter((name) => name.endsWith('.js'))
      .map((name) => readScript(folder, web + name)),
  );
  const isIn = (path, id) => scripts.get(path)?.modules.has(id);
  const firstPath = [...scripts.keys()].find((path) => path.startsWith(`${web}index-`));

  for (const [path, { text }] of scripts) {
    let start = 0;
    const linked = text.replace(moduleEnd, (end, id, list, at) => {
      const code = text.slice(start, at);
      start = at + end.length;
      const needs = JSON.parse(list);
      for (const [, , position] of code.matchAll(lazyImport)) {
        const wanted = needs[position];
        const home =
          needs.paths[wanted] ?? [path, firstPath, sharedPath].find((other) => isIn(other, wanted));
        if (!isIn(home, wanted))
          throw new Error(`Module ${id} in ${path} imports ${wanted}, which is in no script`);
        if (home === sharedPath && path !== sharedPath) needs.paths[wanted] = '';
      }
      return `},${id},${JSON.stringify(needs)});`;
    });
    if (linked !== text) writeFileSync(join(folder, path), linked);
  }
};

/** The page loads what the first screen needs; src/platform/bundle/sharedCode.web.ts fetches what the others share. */
export const deferSharedCode = (folder) => {
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const [tag, path] = page.match(sharedScript);
  writeFileSync(file, page.replace(tag, `<meta name="shared-code" content="${path}">`));
  nameSharedCode(folder, path);
};
