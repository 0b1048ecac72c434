import { useFormikContext } from 'formik';
import { type PropsWithChildren, useRef, useState } from 'react';
import { FederatedProvider } from '@/domain/session/FederatedProvider';
import { useGetFederatedLoginInfo } from '@/domain/session/useGetFederatedLoginInfo';
import { type GoogleBusiness, type GoogleReviews, googleBusiness } from '@/platform/services/googleBusiness';
import { googleSignIn } from '@/platform/services/signInGoogle';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { getLatestFiveReviewsWithText } from './googleReviews';
import { ImportGoogleReviewsContext } from './ImportGoogleReviewsContext';

const BUSINESS_SCOPE = 'https://www.googleapis.com/auth/business.manage';

/** Google reviews that a business brings over while its service is being posted. */
export function ImportGoogleReviewsProvider({ children }: PropsWithChildren) {
  const { values, setValues } = useFormikContext<ServicePostFormValues>();
  const getLoginInfo = useGetFederatedLoginInfo(FederatedProvider.Google);
  /** Access to the Google account. It is a ref, as nothing that is drawn depends on it. */
  const access = useRef({ token: '', account: '' });
  const [businesses, setBusinesses] = useState<GoogleBusiness[]>();
  const [businessSelected, setBusinessSelected] = useState<GoogleBusiness>();
  const [reviews, setReviews] = useState<GoogleReviews>();

  async function launchGoogleSignInWithBusinessScope() {
    const { clientId } = await getLoginInfo();
    await googleSignIn.configure({ scopes: [BUSINESS_SCOPE], iosClientId: clientId });
    // Signing out first lets people choose: otherwise they would get the last account again, unasked.
    await googleSignIn.signOut();
    await googleSignIn.signIn();
    access.current.token = (await googleSignIn.getTokens()).accessToken;
  }

  async function fetchListOfBusinesses() {
    const { token } = access.current;
    const account = await googleBusiness.findAccount(token);
    access.current.account = account;
    const found = await googleBusiness.listBusinesses(account, token);
    setBusinesses(found);
    if (found?.[0]) setBusinessSelected(found[0]);
  }

  async function fetchReviewsFromBusiness() {
    const { token, account } = access.current;
    const answer = await googleBusiness.findReviews(account, businessSelected?.name ?? '', token);
    setReviews(getLatestFiveReviewsWithText(answer));
  }

  function clearGoogleReviews() {
    setValues({ ...values, rating: undefined, reviews: undefined, numReviews: undefined });
    setReviews(undefined);
    setBusinessSelected(undefined);
    setBusinesses(undefined);
  }

  return (
    <ImportGoogleReviewsContext
      value={{
        businesses,
        businessSelected,
        setBusinessSelected,
        reviews,
        launchGoogleSignInWithBusinessScope,
        fetchListOfBusinesses,
        fetchReviewsFromBusiness,
        clearGoogleReviews,
      }}
    >
      {children}
    </ImportGoogleReviewsContext>
  );
}
