/** The members of an enumeration that are sent under their own names. */
export const ownNames = <const Name extends string>(...names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Member in Name]: Member };

export type ValueOf<Enumeration> = Enumeration[keyof Enumeration];
