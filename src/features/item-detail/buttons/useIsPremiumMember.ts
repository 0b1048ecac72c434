import { useCurrentUser } from '@/domain/session/useCurrentUser';

/** Members of the premium programme see the buttons in its colour. */
export const useIsPremiumMember = () => useCurrentUser().user?.account?.isPremium ?? false;
