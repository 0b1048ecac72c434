import { useCurrentUser } from '@/domain/session/useCurrentUser';
import {
  useGetAdsPreferencesQuery,
  useGetUserLocationWithIdQuery,
  useSetUserFlagDoNotSellMyDataMutation,
  useSetUserFlagDoNotUsePpidMutation,
} from '@/graphql/generated/privacy';
import { useHasAuthTokens } from '@/state/session/session';
import {
  selectDoNotSellMyData,
  selectDoNotUsePPID,
  setDoNotSellMyData,
  setDoNotUsePPID,
} from '@/state/slices/ads';
import { useAppDispatch, useAppSelector } from '@/state/store';

/**
 * What people don't want done with their data for ads. Of those who are signed in the server knows it, and a choice
 * counts once it has arrived there; of others only the phone does.
 */
export function useAdsPreferences() {
  const dispatch = useAppDispatch();
  const isSignedIn = useHasAuthTokens();
  const { user } = useCurrentUser();
  const optOutCCPA = useAppSelector(selectDoNotSellMyData);
  const optOutPPID = useAppSelector(selectDoNotUsePPID);

  const { data, loading } = useGetAdsPreferencesQuery({
    skip: !isSignedIn,
    fetchPolicy: 'no-cache',
    onCompleted: ({ userFlagDoNotSellMyData, userFlagDoNotUsePPID }) => {
      dispatch(setDoNotSellMyData(userFlagDoNotSellMyData?.active ?? optOutCCPA));
      dispatch(setDoNotUsePPID(userFlagDoNotUsePPID?.active ?? optOutPPID));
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

  return {
    adsPreferences: { optOutCCPA, optOutPPID },
    loadingCCPA: loading || savingCCPA,
    loadingPPID: loading || savingPPID,
    /** Only some states give people the right; who has used it can always take it back. */
    shouldShowCCPA: optOutCCPA || (Boolean(lawBegins) && Date.parse(String(lawBegins)) < Date.now()),
    /** Whoever forbids the sale of their data forbids the id as well. */
    async setOptOutCCPA(active: boolean) {
      const variables = { input: { active } };
      if (isSignedIn) await Promise.all([sendCCPA({ variables }), sendPPID({ variables })]);
      dispatch(setDoNotSellMyData(active));
      dispatch(setDoNotUsePPID(active));
    },
    async setOptOutPPID(active: boolean) {
      if (isSignedIn) await sendPPID({ variables: { input: { active } } });
      dispatch(setDoNotUsePPID(active));
    },
  };
}
