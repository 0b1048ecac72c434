type Module = { searchId?: string | null; moduleId?: string | null };

/** Names one showing of a module, so that what was pressed in it can be joined to it. */
export const getImpressionIdFromModule = ({ searchId, moduleId }: Module): string | undefined =>
  searchId && moduleId ? `${searchId}_${moduleId}` : undefined;
