import type { UserProfile } from '@/graphql/generated/schema';
import { isSystemUser } from '../ids';

export type UserType = 'deactivated' | 'certalo' | 'proSeller' | 'autoDealer';

type MarkedProfile = Pick<
  UserProfile,
  'notActive' | 'isCertaloVerified' | 'isBusinessAccount' | 'isAutosDealer'
>;

/** The one mark that a member's name wears, if there is any. */
export function transformProfileType(profile: MarkedProfile): UserType | undefined {
  if (profile.notActive) return 'deactivated';
  if (profile.isCertaloVerified) return 'certalo';
  if (profile.isBusinessAccount) return 'proSeller';
  return profile.isAutosDealer ? 'autoDealer' : undefined;
}

export const transformUserType = (user: { id?: string | number | null; profile?: MarkedProfile | null }) =>
  user.profile && !isSystemUser(user.id) ? transformProfileType(user.profile) : undefined;
