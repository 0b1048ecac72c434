/** One room of a browser storage: its keys carry a prefix, so that emptying it leaves the others alone. */
export const browserStorage = (storage: () => Storage, prefix: string) => {
  const getAllKeys = () =>
    Array.from({ length: storage().length }, (_, index) => storage().key(index))
      .filter((key) => key?.startsWith(prefix))
      .map((key) => String(key).slice(prefix.length));
  const remove = (key: string) => storage().removeItem(prefix + key);

  return {
    getAllKeys,
    remove,
    getString: (key: string) => storage().getItem(prefix + key) ?? undefined,
    set: (key: string, text: string) => storage().setItem(prefix + key, text),
    clearAll: () => getAllKeys().forEach(remove),
  };
};
