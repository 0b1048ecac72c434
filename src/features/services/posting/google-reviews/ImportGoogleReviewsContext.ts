import { createContext, useContext } from 'react';
import type { GoogleBusiness, GoogleReviews } from '@/platform/services/googleBusiness';

interface ImportGoogleReviews {
  /** Businesses of the person signed in at Google; absent until known, or when there are none. */
  businesses?: GoogleBusiness[];
  businessSelected?: GoogleBusiness;
  setBusinessSelected: (business: GoogleBusiness | undefined) => void;
  /** Reviews of the selected business that would be taken over. */
  reviews?: GoogleReviews;
  /** Has people sign in at Google and grant access. A cancelled sign-in rejects with a code of its own. */
  launchGoogleSignInWithBusinessScope: () => Promise<void>;
  fetchListOfBusinesses: () => Promise<void>;
  fetchReviewsFromBusiness: () => Promise<void>;
  /** Removes the reviews, from the form too. */
  clearGoogleReviews: () => void;
}

export const ImportGoogleReviewsContext = createContext<ImportGoogleReviews | null>(null);

export function useImportGoogleReviewsContext(): ImportGoogleReviews {
  const context = useContext(ImportGoogleReviewsContext);
  if (!context)
    throw new Error('useImportGoogleReviewsContext needs an ImportGoogleReviewsProvider above it');
  return context;
}
