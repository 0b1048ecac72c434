/**
 * One room of a browser storage: its keys carry a prefix, so that emptying it leaves the others alone. What the
 * browser blocks, or has no room for, lasts as long as the page.
 */
export function browserStorage(storage: () => Storage, prefix: string) {
  const unkept = new Map<string, string>();

  /** Where storage is blocked, even naming it throws. */
  function open() {
    try {
      return storage();
    } catch {
      return undefined;
    }
  }

  function getAllKeys() {
    const kept = open();
    const keys = Array.from({ length: kept?.length ?? 0 }, (_, index) => kept?.key(index) ?? '')
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length));
    return [...new Set([...keys, ...unkept.keys()])];
  }

  function set(key: string, text: string) {
    unkept.delete(key);
    try {
      storage().setItem(prefix + key, text);
    } catch {
      unkept.set(key, text);
    }
  }

  function remove(key: string) {
    unkept.delete(key);
    open()?.removeItem(prefix + key);
  }

  return {
    getAllKeys,
    remove,
    getString: (key: string) => unkept.get(key) ?? open()?.getItem(prefix + key) ?? undefined,
    set,
    clearAll: () => getAllKeys().forEach(remove),
  };
}
