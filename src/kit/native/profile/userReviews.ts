interface Reviewed {
  ratingSummary?: { average?: number | null; count?: number | null } | null;
  /** Collected outside the marketplace, the latest first. */
  reviews?: readonly { average?: number | null }[] | null;
  isAutosDealer?: boolean | null;
  isBusinessAccount?: boolean | null;
}

/** Businesses may be rated elsewhere: their profiles then show those stars. */
export function userHasGoogleReviews(profile: Reviewed | null | undefined): boolean {
  const [review] = profile?.reviews ?? [];
  if (!profile || !review) return false;
  return Boolean(profile.isAutosDealer || (profile.isBusinessAccount && typeof review.average === 'number'));
}

/** Of reviews from elsewhere only the average is known: it stands in for their number, which is then above 0. */
export function getUsersReview(profile: Reviewed | null | undefined): { average: number; count: number } {
  if (userHasGoogleReviews(profile)) {
    const average = Number(profile?.reviews?.[0]?.average ?? 0);
    return { average, count: average };
  }
  const { average, count } = profile?.ratingSummary ?? {};
  return { average: Number(average ?? 0), count: Number(count ?? 0) };
}
