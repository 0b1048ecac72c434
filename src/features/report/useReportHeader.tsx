import type { ReactElement } from 'react';
import { getQueryAndVariablesForListingDetail } from '@/domain/listing/useGetListingDetail';
import { useGetJobQuery } from '@/graphql/generated/jobs';
import { usePublicProfileQuery } from '@/graphql/generated/profiles';
import { ReportReasonType } from '@/graphql/generated/schema';
import { useDocumentQuery } from '@/graphql/hooks';
import { ReportItemListingInfo } from '@/kit/features/report/ReportItemListingInfo';
import { useIsLoggedIn } from '@/state/session/session';
import { ReportUserHeader } from './ReportUserHeader';

interface Header {
  /** Missing also for who can't be seen, such as somebody who has blocked the person. */
  reportHeader?: ReactElement;
  loading: boolean;
  error?: Error;
  refetch: () => Promise<unknown>;
  /** Id of the person who offers a reported job. */
  secondaryId?: string;
}

/** Shows what is being reported. Ads have nothing to show. */
export function useReportHeader(reportType: ReportReasonType, id: string): Header {
  const user = useUserHeader(id, reportType !== ReportReasonType.User);
  const listing = useListingHeader(id, reportType !== ReportReasonType.Item);
  const job = useJobHeader(id, reportType !== ReportReasonType.Job);
  const headers: Record<ReportReasonType, Header> = {
    [ReportReasonType.User]: user,
    [ReportReasonType.Item]: listing,
    [ReportReasonType.Job]: job,
    [ReportReasonType.Ads]: { loading: false, refetch: async () => undefined },
  };
  return headers[reportType];
}

function useUserHeader(id: string, skip: boolean): Header {
  const variables = { userId: Number(id) };
  const { data, loading, error, refetch } = usePublicProfileQuery({ variables, skip });
  const profile = data?.publicProfile;
  return {
    reportHeader: profile ? <ReportUserHeader profile={profile} /> : undefined,
    loading,
    error,
    refetch,
  };
}

function useListingHeader(id: string, skip: boolean): Header {
  const isLoggedIn = useIsLoggedIn();
  const { query, variables } = getQueryAndVariablesForListingDetail(id, isLoggedIn);
  const { data, loading, error, refetch } = useDocumentQuery(query, { variables, skip });
  const listing = data?.listing;
  const reportHeader = listing ? (
    <ReportItemListingInfo
      image={listing.photos?.[0]?.detail?.url}
      title={listing.title}
      subTitle={listing.owner?.profile?.name}
    />
  ) : undefined;
  return { reportHeader, loading, error, refetch };
}

function useJobHeader(jobId: string, skip: boolean): Header {
  const { data, loading, error, refetch } = useGetJobQuery({ variables: { input: { jobId } }, skip });
  const job = data?.job;
  return {
    reportHeader: job ? (
      <ReportItemListingInfo image={job.image?.url} title={job.title} subTitle={job.companyName} />
    ) : undefined,
    loading,
    error,
    refetch,
    secondaryId: job?.jobOwnerId ? String(job.jobOwnerId) : undefined,
  };
}
