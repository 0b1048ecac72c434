interface Circumstances {
  hasProfile: boolean;
  /** The profile says enough for a dealer to answer. */
  isSufficientlyFilledOut: boolean;
  hasSeenScreen: boolean;
  hasSeenScreenLongAgo: boolean;
  isShared: boolean;
}

/** What follows when a buyer has turned to a car dealer: the profile's screen, the profile itself, or a reminder. */
export function chooseProfileStep(buyer: Circumstances): 'edit' | 'send' | 'nudge' {
  const isMissing = !buyer.hasProfile && (!buyer.hasSeenScreen || buyer.isShared);
  if (isMissing || buyer.hasSeenScreenLongAgo) return 'edit';
  return buyer.isShared && buyer.isSufficientlyFilledOut ? 'send' : 'nudge';
}
