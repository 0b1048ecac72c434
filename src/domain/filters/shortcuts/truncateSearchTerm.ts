/** Search terms are cut to what a pill has room for. */
export const truncateSearchTerm = (term: string, limit = 10) =>
  term.length > limit ? `${term.slice(0, limit)}…` : term;
