/** Either is enough to find a profile. */
export interface ProfileKey {
  id?: string | number | null;
  /** The name in the address of the profile. */
  vanityId?: string | null;
}

/** Names only what is known. */
export const toProfileVariables = ({ id, vanityId }: ProfileKey) => ({
  ...(id && { userId: Number(id) }),
  ...(vanityId && { vanityUserId: vanityId }),
});

/** The id of a store is a text. */
export const toMerchantVariables = ({ id, vanityId }: ProfileKey) => ({
  ...(id && { userId: String(id) }),
  ...(vanityId && { vanityUserId: vanityId }),
});
