interface Reviewed {
  ratingSummary?: { average?: number | null; count?: number | null } | null;
  /** Reviews collected outside the marketplace, the latest first. */
  reviews?: readonly { average?: number | null }[] | null;
  isAutosDealer?: boolean | null;
  isBusinessAccount?: boolean | null;
}

/** Whether the profile shows stars from elsewhere, as those of businesses may. */
export function userHasGoogleReviews(profile: Reviewed | null | undefined): boolean {
  const [review] = profile?.reviews ?? [];
  if (!profile || !review) return false;
  return Boolean(profile.isAutosDealer || (profile.isBusinessAccount && typeof review.average === 'number'));
}

/** Rating of a profile. Reviews from elsewhere have only an average, which stands in for their number. */
export function getUsersReview(profile: Reviewed | null | undefined): { average: number; count: number } {
  if (userHasGoogleReviews(profile)) {
    const average = Number(profile?.reviews?.[0]?.average ?? 0);
    return { average, count: average };
  }
  const { average, count } = profile?.ratingSummary ?? {};
  return { average: Number(average ?? 0), count: Number(count ?? 0) };
}
