import { useState } from 'react';
import { toClientError } from '@/data/errors/toClientError';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import {
  useGetAdsPreferencesQuery,
  useGetUserLocationWithIdQuery,
  useSetUserFlagDoNotSellMyDataMutation,
  useSetUserFlagDoNotUsePpidMutation,
} from '@/graphql/generated/privacy';
import { useAuthUserId, useHasAuthTokens } from '@/state/session/session';
import {
  type OptOuts,
  selectDoNotSellMyData,
  selectDoNotUsePPID,
  selectUnsentOptOuts,
  setDoNotSellMyData,
  setDoNotUsePPID,
  setUnsentOptOuts,
} from '@/state/slices/ads';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Opt-outs that nobody has heard of, in contrast to those that a server doesn't take. */
const isUnsent = (error: unknown) => !toClientError(error)?.graphQLErrors.length;

/**
 * What people don't want done with their data for ads. Of those who are signed in the server knows it; without a
 * connection the phone obeys the choice until `useSendOptOuts` has sent it. Of others only the phone knows.
 */
export function useAdsPreferences() {
  const dispatch = useAppDispatch();
  const isSignedIn = useHasAuthTokens();
  const { user } = useCurrentUser();
  const optOutCCPA = useAppSelector(selectDoNotSellMyData);
  const optOutPPID = useAppSelector(selectDoNotUsePPID);

  const userId = useAuthUserId();
  const unsent = useAppSelector(selectUnsentOptOuts);
  const [takenOver, setTakenOver] = useState<object>();

  const { data, loading } = useGetAdsPreferencesQuery({
    skip: !isSignedIn,
    fetchPolicy: 'no-cache',
    onCompleted: (answer) => {
      const { userFlagDoNotSellMyData, userFlagDoNotUsePPID } = answer;
      const own = unsent?.userId === userId ? unsent : undefined;
      dispatch(setDoNotSellMyData(own?.doNotSellMyData ?? userFlagDoNotSellMyData?.active ?? optOutCCPA));
      dispatch(setDoNotUsePPID(own?.doNotUsePPID ?? userFlagDoNotUsePPID?.active ?? optOutPPID));
      setTakenOver(answer);
    },
  });
  const place = useGetUserLocationWithIdQuery({
    skip: !user,
    variables: { input: { userId: String(user?.id) } },
    fetchPolicy: 'cache-and-network',
  });
  const [sendCCPA, { loading: savingCCPA }] = useSetUserFlagDoNotSellMyDataMutation();
  const [sendPPID, { loading: savingPPID }] = useSetUserFlagDoNotUsePpidMutation();

  const state = place.data?.userLocationWithId?.state;
  const law = data?.privacyStateDetails?.privacyStates?.find(({ key }) => key === state)?.values;
  const lawBegins = law?.rightToOptOutOfSales?.effectiveDate;

  // The answer is there before the store has taken it over, and ad networks would hear of the old choice.
  const isAsking = loading || (data !== undefined && data !== takenOver);

  async function save(send: () => Promise<unknown>, optOuts: OptOuts) {
    if (isSignedIn) {
      try {
        await send();
      } catch (refusal) {
        if (!userId || !isUnsent(refusal)) throw refusal;
        dispatch(setUnsentOptOuts({ ...optOuts, userId }));
      }
    }
    dispatch(setDoNotSellMyData(optOuts.doNotSellMyData));
    dispatch(setDoNotUsePPID(optOuts.doNotUsePPID));
  }

  return {
    adsPreferences: { optOutCCPA, optOutPPID },
    loadingCCPA: isAsking || savingCCPA,
    loadingPPID: isAsking || savingPPID,
    /** CCPA: only some states give people the right; those who have used it can always take it back. */
    shouldShowCCPA: optOutCCPA || (Boolean(lawBegins) && Date.parse(String(lawBegins)) < Date.now()),
    /** CCPA: people who forbid the sale of their data forbid the id as well. */
    setOptOutCCPA(active: boolean) {
      const variables = { input: { active } };
      const send = () => Promise.all([sendCCPA({ variables }), sendPPID({ variables })]);
      return save(send, { doNotSellMyData: active, doNotUsePPID: active });
    },
    setOptOutPPID(active: boolean) {
      const send = () => sendPPID({ variables: { input: { active } } });
      return save(send, { doNotSellMyData: optOutCCPA, doNotUsePPID: active });
    },
  };
}
