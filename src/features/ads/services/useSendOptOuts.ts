import { useEffect } from 'react';
import {
  useSetUserFlagDoNotSellMyDataMutation,
  useSetUserFlagDoNotUsePpidMutation,
} from '@/graphql/generated/privacy';
import { useNetInfoContext } from '@/platform/network/network';
import { useAuthUserId } from '@/state/session/session';
import {
  selectUnsentOptOuts,
  setDoNotSellMyData,
  setDoNotUsePPID,
  setUnsentOptOuts,
} from '@/state/slices/ads';
import { store, useAppSelector } from '@/state/store';

/**
 * Sends opt-outs made without a connection, at the next start or as soon as there is one. Not while the
 * server is being asked: its old answer would come last.
 */
export function useSendOptOuts(isServerAsked: boolean) {
  const unsent = useAppSelector(selectUnsentOptOuts);
  const userId = useAuthUserId();
  const isOffline = useNetInfoContext().isConnected === false;
  const [sendCCPA] = useSetUserFlagDoNotSellMyDataMutation();
  const [sendPPID] = useSetUserFlagDoNotUsePpidMutation();

  const own = unsent && unsent.userId === userId ? unsent : undefined;

  useEffect(() => {
    if (!own) return;
    // Unsent opt-outs count more than the server's older answer, which may be in the store already.
    store.dispatch(setDoNotSellMyData(own.doNotSellMyData));
    store.dispatch(setDoNotUsePPID(own.doNotUsePPID));
  }, [own]);

  useEffect(() => {
    if (!own || isOffline || isServerAsked) return;
    const { doNotSellMyData, doNotUsePPID } = own;
    Promise.all([
      sendCCPA({ variables: { input: { active: doNotSellMyData } } }),
      sendPPID({ variables: { input: { active: doNotUsePPID } } }),
    ]).then(
      // Opt-outs may have been changed again while these were being sent.
      () => selectUnsentOptOuts(store.getState()) === own && store.dispatch(setUnsentOptOuts(undefined)),
      () => undefined,
    );
  }, [own, isOffline, isServerAsked, sendCCPA, sendPPID]);
}
