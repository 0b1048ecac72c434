import type { CodegenConfig } from '@graphql-codegen/cli';
import { perDocumentFile } from './src/graphql/codegen/perDocumentFile';
import { possibleTypes } from './src/graphql/codegen/possibleTypes';

const config: CodegenConfig = {
  schema: 'src/graphql/schema/*.graphql',
  config: {
    enumsAsConst: true,
    // Some lists offer the members of an enumeration in the schema's order.
    sort: false,
    scalars: { JSON: 'unknown' },
  },
  generates: {
    'src/graphql/generated/schema.ts': { plugins: ['typescript'] },
    'src/graphql/generated/possibleTypes.ts': { preset: possibleTypes },
    'src/graphql/generated/': {
      preset: perDocumentFile,
      documents: 'src/graphql/documents/*.graphql',
      plugins: ['typescript-operations'],
    },
    'src/graphql/generated/handwritten/': {
      preset: perDocumentFile,
      documents: 'src/graphql/handwritten/*.graphql',
      plugins: ['typescript-operations'],
    },
  },
};

export default config;
