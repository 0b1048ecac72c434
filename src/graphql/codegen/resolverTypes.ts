import { TsVisitor } from '@graphql-codegen/typescript';
import { isObjectType } from 'graphql';
import { ownPlugin } from './ownPlugin';

/** TypeScript can't look up a type by a name put together from others: these tables list them by type and field. */
export const resolverTypes = ownPlugin((schema, _documents, config) => {
  const visitor = new TsVisitor(schema, config);
  const types = Object.values(schema.getTypeMap())
    .filter(isObjectType)
    .filter(({ name }) => !name.startsWith('__'));
  const listArguments = types.flatMap((type) => {
    const fields = Object.values(type.getFields()).filter(({ args }) => args.length > 0);
    const typeName = visitor.convertName(type.name);
    const lines = fields.map(({ name }) => `    ${name}: Types.${typeName}${visitor.convertName(name)}Args;`);
    return lines.length > 0 ? [`  ${type.name}: {`, ...lines, '  };'] : [];
  });
  return [
    "import type * as Types from './schema';\n",
    'export interface ObjectTypes {',
    ...types.map(({ name }) => `  ${name}: Types.${visitor.convertName(name)};`),
    '}\n',
    '/** Of fields that take some. */',
    'export interface FieldArguments {',
    ...listArguments,
    '}\n',
  ].join('\n');
});
