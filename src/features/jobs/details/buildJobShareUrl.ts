import { getWebsiteUrl } from '@/config/environment';
import { JobsActionPath } from '@/navigation/routes/jobs';
import { Url } from '@/navigation/url/Url';
import { loadEnvironment } from '@/state/environment';

/** A job's path in the app, and its address for those who haven't got the app. */
export function buildJobShareUrl(jobId: string) {
  const url = Url.reverse(JobsActionPath.JobDetails, { jobId });
  return { url, desktopUrl: getWebsiteUrl(loadEnvironment()) + url };
}
