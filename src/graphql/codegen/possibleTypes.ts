import { isAbstractType } from 'graphql';
import { ownPlugin } from './ownPlugin';

/** Tells the cache which types an interface or union stands for. Without it, their fragments match nothing. */
export const possibleTypes = ownPlugin((schema) => {
  const names = Object.values(schema.getTypeMap())
    .filter(isAbstractType)
    .map((type) => [type.name, schema.getPossibleTypes(type).map(({ name }) => name)]);
  return `export const possibleTypes: Record<string, string[]> = ${JSON.stringify(Object.fromEntries(names), null, 2)};\n`;
});
