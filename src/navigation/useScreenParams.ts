import type { RouteName } from './routes/route';
import { useRequiredRouteParams } from './useRouteParams';

/**
 * The parameters of a route that knows them. `required` names those that the screen can't do without: it closes, and
 * there are none, if one is missing, as after a reload.
 */
export const useScreenParams = <Params extends object>(
  _: RouteName<Params>,
  ...required: (keyof Params)[]
): Params | undefined => useRequiredRouteParams<Params>(...required);
