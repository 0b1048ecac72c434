/** What the address of a search looks for: the value of its first parameter, as it is written there. */
export const getSearchQuery = (actionPath: string) => actionPath.split('=')[1] ?? '';
