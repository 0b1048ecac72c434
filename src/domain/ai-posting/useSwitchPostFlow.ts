import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PostflowPhoenixRoute } from '@/navigation/routes/selling';
import { toggleEnabled } from '@/state/slices/postFlowPhoenix';
import { useAppDispatch } from '@/state/store';

/** The router may still be held by a dialog that asked. */
const replaceWith = (route: string) =>
  LDNavigation.performWhenAvailable(() =>
    LDNavigation.navigateToRoute(route, {}, { navMethodOverride: 'replace' }),
  );

/** Leads from one way of posting to the other, also the next time. The choice comes first: the flows read it. */
export function useSwitchPostFlow() {
  const dispatch = useAppDispatch();
  return {
    switchToClassic() {
      dispatch(toggleEnabled(false));
      replaceWith(LDNavigableRoute.PostStack);
    },
    switchToPhoenix() {
      dispatch(toggleEnabled(true));
      replaceWith(PostflowPhoenixRoute.PhoenixPostFlow);
    },
  };
}
