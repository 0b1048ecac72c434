import { basename, join } from 'node:path';
import type { Types } from '@graphql-codegen/plugin-helpers';
import { Kind } from 'graphql';
import * as documentsPlugin from './documentsPlugin';

/** What other files may take from one: its fragments. */
function fragmentsOf(file: Types.DocumentFile): Types.DocumentFile[] {
  const definitions =
    file.document?.definitions.filter(({ kind }) => kind === Kind.FRAGMENT_DEFINITION) ?? [];
  return definitions.length
    ? [{ ...file, type: 'external', document: { kind: Kind.DOCUMENT, definitions } }]
    : [];
}

/** One output per file of documents, so that a screen loads only the operations of its own feature. */
export const perDocumentFile: Types.OutputPreset = {
  buildGeneratesSection: ({ baseOutputDir, documents, plugins, pluginMap, config, ...rest }) =>
    documents.map((file) => ({
      ...rest,
      filename: join(baseOutputDir, `${basename(file.location ?? '', '.graphql')}.ts`),
      documents: [file, ...documents.filter((other) => other !== file).flatMap(fragmentsOf)],
      pluginMap: { ...pluginMap, documents: documentsPlugin },
      plugins: [...plugins, { documents: {} }],
      config: {
        ...config,
        namespacedImportName: 'Types',
        avoidOptionals: { field: true, inputValue: false, object: false, defaultValue: false },
      },
    })),
};
