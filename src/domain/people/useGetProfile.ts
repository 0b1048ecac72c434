import { transformMerchantProfile, transformProfile } from '@/data/transforms/transformProfile';
import { useGetMerchantProfileQuery, useGetProfileQuery } from '@/graphql/generated/profile-view';
import { type ProfileKey, toMerchantVariables, toProfileVariables } from './profileVariables';

/** Profile of a user; nobody is asked for as long as nobody is named. */
export function useGetProfile(key: ProfileKey) {
  const { data, loading, error } = useGetProfileQuery({
    variables: toProfileVariables(key),
    skip: !key.id && !key.vanityId,
  });
  return { loading, error, data: transformProfile(data) };
}

/** Store profile, with the member behind it once both are known. */
export function useGetMerchantProfile(key: ProfileKey) {
  const answer = useGetMerchantProfileQuery({
    variables: toMerchantVariables(key),
    skip: !key.id && !key.vanityId,
  });
  const store = transformMerchantProfile(answer.data);
  const owner = useGetProfile({ id: store?.legacyUserOwner });
  return {
    loading: answer.loading || owner.loading,
    error: owner.error ?? answer.error,
    data: store && owner.data && { ...owner.data, ...store },
  };
}
