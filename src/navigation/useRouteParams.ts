import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { readRouteParams } from './readRouteParams';
import { useCloseScreen } from './useCloseScreen';

/** The screen's parameters, however it was opened. After a reload only those remain that its address holds. */
export const useRouteParams = <Params extends object>(): Partial<Params> =>
  readRouteParams(useRoute().params);

/**
 * For a screen that can't do without a record or callback, which no address holds: its parameters, or nothing while
 * it closes for want of one.
 */
export function useRequiredRouteParams<Params extends object>(
  ...required: (keyof Params)[]
): Params | undefined {
  const params = useRouteParams<Params>();
  const closeScreen = useCloseScreen();
  const isComplete = hasAll(params, required);

  const close = useEffectEvent(() => closeScreen());
  useEffect(() => {
    if (!isComplete) close();
  }, [isComplete]);

  return isComplete ? params : undefined;
}

const hasAll = <Params extends object>(params: Partial<Params>, names: (keyof Params)[]): params is Params =>
  names.every((name) => params[name] !== undefined && params[name] !== null);
