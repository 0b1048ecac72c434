import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { CodegenConfig } from '@graphql-codegen/cli';
import { parse, print, Source } from 'graphql';
import { perDocumentFile } from './src/graphql/codegen/perDocumentFile';
import { possibleTypes } from './src/graphql/codegen/possibleTypes';
import { resolverTypes } from './src/graphql/codegen/resolverTypes';

const schemaFolder = 'src/graphql/schema';

// Handed over as one text, since the generator reads files in parallel and would write another order each time.
const schema = readdirSync(schemaFolder)
  .sort()
  .map((file) => print(parse(new Source(readFileSync(join(schemaFolder, file), 'utf8'), file))))
  .join('\n');

const config: CodegenConfig = {
  schema,
  config: {
    enumsAsConst: true,
    // Some lists offer the members of an enumeration in the schema's order.
    sort: false,
    scalars: { JSON: 'unknown' },
  },
  generates: {
    'src/graphql/generated/schema.ts': { plugins: ['typescript'] },
    'src/graphql/generated/resolverTypes.ts': { preset: resolverTypes },
    'src/graphql/generated/possibleTypes.ts': { preset: possibleTypes },
    'src/graphql/generated/': {
      preset: perDocumentFile,
      documents: 'src/graphql/documents/*.graphql',
      plugins: ['typescript-operations'],
    },
  },
};

export default config;
