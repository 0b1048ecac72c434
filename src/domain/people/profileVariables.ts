/** Profile key: either id is enough to find a profile. */
export interface ProfileKey {
  id?: string | number | null;
  /** The name in the address of the profile. */
  vanityId?: string | null;
}

/** Profile variables: only what is known is named. */
export const toProfileVariables = ({ id, vanityId }: ProfileKey) => ({
  ...(id && { userId: Number(id) }),
  ...(vanityId && { vanityUserId: vanityId }),
});

/** Store variables: the id of a store is a text. */
export const toMerchantVariables = ({ id, vanityId }: ProfileKey) => ({
  ...(id && { userId: String(id) }),
  ...(vanityId && { vanityUserId: vanityId }),
});
