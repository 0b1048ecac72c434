import { useGetMyJobsQuery } from '@/graphql/generated/jobs';
import { useIsLoggedIn } from '@/state/session/session';

/** Whether the person has posted jobs before. */
export function useUserJobListingsData() {
  const isLoggedIn = useIsLoggedIn();
  const { data } = useGetMyJobsQuery({ fetchPolicy: 'cache-and-network', skip: !isLoggedIn });
  return { hasJobListings: Boolean(data?.myJobs?.length) };
}
