import { useCurrentUser } from '@/domain/session/useCurrentUser';

const usual = { primary: 'primary', secondary: 'secondary' } as const;
const premium = { primary: 'premiumPrimary', secondary: 'premiumSecondary' } as const;

/** Members of the premium programme see the buttons in its colour. */
export const useButtonVariants = () => (useCurrentUser().user?.account?.isPremium ? premium : usual);
