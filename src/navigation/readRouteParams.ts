/** The router hands a screen its parameters under `props`; the container's own navigate hands them over as they are. */
export const readRouteParams = (params: object | undefined): object =>
  (params && 'props' in params ? (params.props as object) : params) ?? {};
