import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { executeCodegen, loadContext } from '@graphql-codegen/cli';
import { parse } from 'graphql';
import { root } from './lib/root.mjs';

const folder = 'src/graphql/generated';

/** Names the operation or fragment that stands at a place like "/path/to/session.graphql:12:5". */
const nameDocument = (file, line) => {
  const definition = parse(readFileSync(file, 'utf8')).definitions.find(
    ({ loc }) => loc.startToken.line <= line && line <= loc.endToken.line,
  );
  return `${definition?.name?.value} (${relative(root, file)}:${line})`;
};

const describe = (error) =>
  String(error).replace(/(\/.*\.graphql):(\d+):\d+/g, (_, file, line) => nameDocument(file, Number(line)));

const fail = (message) => {
  console.error(message);
  process.exit(1);
};

const generate = async () => {
  const context = await loadContext('codegen.ts');
  context.updateConfig({ silent: true });
  const { result, error } = await executeCodegen(context);
  if (error) throw error;
  return result;
};

process.chdir(root);
const result = await generate().catch((error) =>
  fail(`The API's types can't be generated.\n${describe(error)}`),
);

const fresh = new Map(result.map(({ filename, content }) => [filename, content]));
const committed = readdirSync(folder, { recursive: true })
  .map((name) => join(folder, name))
  .filter((name) => name.endsWith('.ts'));
const outdated = [...new Set([...fresh.keys(), ...committed])].filter(
  (name) => !existsSync(name) || readFileSync(name, 'utf8') !== fresh.get(name),
);
if (outdated.length) fail(`Run "npm run generate" and commit its output: ${outdated.join(', ')}`);
