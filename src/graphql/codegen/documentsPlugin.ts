import { basename } from 'node:path';
import type { PluginFunction } from '@graphql-codegen/plugin-helpers';
import { TypeScriptDocumentsVisitor } from '@graphql-codegen/typescript-operations';
import {
  type DefinitionNode,
  type FragmentDefinitionNode,
  Kind,
  type OperationDefinitionNode,
  visit,
} from 'graphql';

type Definition = FragmentDefinitionNode | OperationDefinitionNode;
type Fragments = Map<string, { definition: Definition; importedFrom?: string }>;

const isDefinition = (node: DefinitionNode): node is Definition =>
  node.kind === Kind.FRAGMENT_DEFINITION || node.kind === Kind.OPERATION_DEFINITION;

/** The fragments that a definition needs, each once and behind those that it needs itself. */
function carriedFragments(definition: Definition, fragments: Fragments, carried = new Set<string>()) {
  visit(definition, {
    FragmentSpread({ name: { value: name } }) {
      const fragment = fragments.get(name);
      if (fragment && !carried.has(name)) {
        carriedFragments(fragment.definition, fragments, carried);
        carried.add(name);
      }
    },
  });
  return [...carried];
}

/** A comment of nothing but names above an operation gives its document these as well: "SAVED_LISTS, GetSavedListsDocument". */
function otherNames({ loc }: Definition) {
  const comment = loc?.startToken.prev;
  const words = comment?.kind === 'Comment' ? comment.value.trim().split(', ') : [];
  return words.every((word) => /^([A-Z][A-Z_]+|[A-Z]\w+Document)$/.test(word)) ? words : [];
}

const withoutLocations = (key: string, value: unknown) =>
  key === 'loc' || (Array.isArray(value) && value.length === 0) ? undefined : value;

const needsVariables = ({ variableDefinitions }: OperationDefinitionNode) =>
  variableDefinitions?.some(({ type, defaultValue }) => type.kind === Kind.NON_NULL_TYPE && !defaultValue);

/**
 * Writes a typed document for each operation and fragment, and hooks for each operation. Documents refer to
 * the fragments that they need, wherever those are written, so that none is in the download twice.
 */
export const plugin: PluginFunction = (schema, files) => {
  const names = new TypeScriptDocumentsVisitor(schema, {}, []);
  const fragmentExport = (name: string) => names.convertName(name, { suffix: 'FragmentDoc' });
  const own: Definition[] = [];
  const fragments: Fragments = new Map();
  for (const { document, location = '', type } of files) {
    const importedFrom = type === 'external' ? basename(location, '.graphql') : undefined;
    for (const definition of document?.definitions.filter(isDefinition) ?? []) {
      if (!importedFrom) own.push(definition);
      if (definition.kind === Kind.FRAGMENT_DEFINITION) {
        fragments.set(definition.name.value, { definition, importedFrom });
      }
    }
  }

  const imports = new Set([
    "import { createDocument } from '@/graphql/createDocument';",
    "import type * as Types from '@/graphql/generated/schema';",
  ]);

  function writeDocument(definition: Definition, exportName: string, types: string) {
    const carried = carriedFragments(definition, fragments);
    for (const name of carried) {
      const from = fragments.get(name)?.importedFrom;
      if (from) imports.add(`import { ${fragmentExport(name)} } from './${from}';`);
    }
    const source = JSON.stringify(definition, withoutLocations);
    const shared = carried.length ? `, [${carried.map(fragmentExport).join(', ')}]` : '';
    return `export const ${exportName} = /* @__PURE__ */ createDocument<${types}>(${source}${shared});`;
  }

  function writeHooks(definition: OperationDefinitionNode, documentName: string, types: string) {
    const operation = names.convertName(definition.name?.value ?? '');
    if (definition.operation === 'mutation') {
      imports.add("import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';");
      return `export const use${operation}Mutation = (options?: MutationOptions<${types}>) =>
  useDocumentMutation(${documentName}, options);`;
    }
    imports.add(
      "import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';",
    );
    const optional = needsVariables(definition) ? '' : '?';
    return `export const use${operation}Query = (options${optional}: QueryOptions<${types}>) =>
  useDocumentQuery(${documentName}, options);
export const use${operation}LazyQuery = (options?: LazyQueryOptions<${types}>) =>
  useDocumentLazyQuery(${documentName}, options);`;
  }

  function write(definition: Definition) {
    const name = definition.name?.value ?? '';
    if (definition.kind === Kind.FRAGMENT_DEFINITION) {
      return writeDocument(definition, fragmentExport(name), `${names.convertName(name)}Fragment, never`);
    }
    const operation = names.convertName(name);
    const result = `${operation}${definition.operation === 'query' ? 'Query' : 'Mutation'}`;
    const types = `${result}, ${result}Variables`;
    const documentName = `${operation}Document`;
    return [
      writeDocument(definition, documentName, types),
      ...otherNames(definition).map((other) => `export const ${other} = ${documentName};`),
      writeHooks(definition, documentName, types),
    ].join('\n');
  }

  const inOrder = new Set(
    own.flatMap((definition) => [
      ...carriedFragments(definition, fragments).flatMap((name) => {
        const fragment = fragments.get(name);
        return fragment && !fragment.importedFrom ? [fragment.definition] : [];
      }),
      definition,
    ]),
  );
  const content = [...inOrder].map(write).join('\n\n');
  return { prepend: [...imports], content };
};
