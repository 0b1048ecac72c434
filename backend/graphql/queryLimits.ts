import { type ASTVisitor, GraphQLError, Kind, type SelectionSetNode, type ValidationContext } from 'graphql';

interface Size {
  fields: number;
  depth: number;
}

/** Room for several times the app's largest document. */
const MOST: Size = { fields: 5000, depth: 20 };

/** Refuses operations that would keep the server busy for long. Fragments count at every place that spreads them. */
export function queryLimits(context: ValidationContext): ASTVisitor {
  const fragments = new Map<string, Size>();

  const measureFragment = (name: string): Size => {
    const known = fragments.get(name);
    if (known) return known;
    // A fragment that contains itself meets this entry; another rule reports it.
    fragments.set(name, { fields: 0, depth: 0 });
    const size = measure(context.getFragment(name)?.selectionSet);
    fragments.set(name, size);
    return size;
  };

  const measure = (selectionSet?: SelectionSetNode): Size => {
    const total = { fields: 0, depth: 0 };
    for (const selection of selectionSet?.selections ?? []) {
      const isField = selection.kind === Kind.FIELD;
      const inner =
        selection.kind === Kind.FRAGMENT_SPREAD
          ? measureFragment(selection.name.value)
          : measure(selection.selectionSet);
      total.fields += inner.fields + (isField ? 1 : 0);
      total.depth = Math.max(total.depth, inner.depth + (isField ? 1 : 0));
    }
    return total;
  };

  return {
    OperationDefinition: (operation) => {
      const { fields, depth } = measure(operation.selectionSet);
      if (fields > MOST.fields || depth > MOST.depth) {
        context.reportError(
          new GraphQLError('This operation asks for too much at once.', { nodes: operation }),
        );
      }
    },
  };
}
