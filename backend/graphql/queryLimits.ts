import { type ASTVisitor, GraphQLError, Kind, type SelectionSetNode, type ValidationContext } from 'graphql';

interface Size {
  fields: number;
  /** Fields that are asked for side by side: each can be a whole list. */
  width: number;
  depth: number;
}

/** Query limits: several times the size of the app's largest document. */
const MOST: Size = { fields: 5000, width: 20, depth: 20 };
const NONE: Size = { fields: 0, width: 0, depth: 0 };

/** Refuses operations that would keep the server busy for long. Fragments count at every place that spreads them. */
export function queryLimits(context: ValidationContext): ASTVisitor {
  const fragments = new Map<string, Size>();

  const measureFragment = (name: string): Size => {
    const known = fragments.get(name);
    if (known) return known;
    // Fragments that contain themselves meet this entry; another rule reports them.
    fragments.set(name, NONE);
    const size = measure(context.getFragment(name)?.selectionSet);
    fragments.set(name, size);
    return size;
  };

  const measure = (selectionSet?: SelectionSetNode): Size => {
    const total = { ...NONE };
    for (const selection of selectionSet?.selections ?? []) {
      const isField = selection.kind === Kind.FIELD;
      const inner =
        selection.kind === Kind.FRAGMENT_SPREAD
          ? measureFragment(selection.name.value)
          : measure(selection.selectionSet);
      total.fields += inner.fields + (isField ? 1 : 0);
      total.width += isField ? 1 : inner.width;
      total.depth = Math.max(total.depth, inner.depth + (isField ? 1 : 0));
    }
    return total;
  };

  return {
    OperationDefinition: (operation) => {
      const { fields, width, depth } = measure(operation.selectionSet);
      if (fields > MOST.fields || width > MOST.width || depth > MOST.depth) {
        context.reportError(
          new GraphQLError('This operation asks for too much at once.', { nodes: operation }),
        );
      }
    },
  };
}
