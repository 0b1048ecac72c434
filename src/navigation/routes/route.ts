declare const paramsKey: unique symbol;

/** The name of a screen that can't be opened without its parameters, or with others. */
export type RouteName<Params extends object> = string & { readonly [paramsKey]: Params };

/** `Grouped: route<{ listingId: string }>('/grouped')`. Screens without parameters go by their plain name. */
export const route = <Params extends object>(name: string) => name as RouteName<Params>;

export type ParamsOf<Name> = Name extends RouteName<infer Params> ? Params : object;

/** What a call hands over after the name: nothing may be left out that the screen needs. */
export type RouteArguments<Name> =
  Name extends RouteName<infer Params>
    ? Partial<Params> extends Params
      ? [params?: Params]
      : [params: Params]
    : [params?: object];
