import type { ApolloClient } from '@apollo/client';
import { transformMerchantProfile, transformProfile } from '@/data/transforms/transformProfile';
import { GetMerchantProfileDocument, GetProfileDocument } from '@/graphql/generated/profile-view';
import { type ProfileKey, toMerchantVariables, toProfileVariables } from './profileVariables';

/** Profile for what isn't a component; components take `useGetProfile`. */
export async function getProfile(client: ApolloClient, key: ProfileKey) {
  const { data, error } = await client.query({
    query: GetProfileDocument,
    variables: toProfileVariables(key),
  });
  return { loading: false, error, data: transformProfile(data) };
}

/** Store profile, with the member behind it. */
export async function getMerchantProfile(client: ApolloClient, key: ProfileKey) {
  const answer = await client.query({
    query: GetMerchantProfileDocument,
    variables: toMerchantVariables(key),
  });
  const store = transformMerchantProfile(answer.data);
  if (answer.error || !store) return { loading: false, error: answer.error, data: undefined };
  const owner = await getProfile(client, { id: store.legacyUserOwner });
  return { loading: false, error: owner.error, data: { ...owner.data, ...store } };
}
