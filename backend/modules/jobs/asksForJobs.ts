/** Whether a search is one for jobs, as links and the app's jobs page ask for them. */
export const asksForJobs = (parameters: ReadonlyMap<string, string>) =>
  ['QUERY_SOURCE', 'vertical'].some((name) => parameters.get(name)?.toLowerCase() === 'jobs');
