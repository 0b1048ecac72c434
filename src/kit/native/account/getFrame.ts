/** The frame that tells somebody's membership. */
export function getFrame(isBusinessAccount: boolean, isPremium: boolean) {
  if (isBusinessAccount) return isPremium ? 'premiumBusiness' : 'proSeller';
  return isPremium ? 'premiumPurple' : undefined;
}
