/** Screen titles are for browsers: a phone shows none of its own. */
export const useScreenTitle = (_title?: string | null): void => undefined;

export const titleOf = (_route?: object): string => '';
