const LONGEST = 10;

/** What a pill has room for. */
export const truncateSearchTerm = (term: string) =>
  term.length > LONGEST ? `${term.slice(0, LONGEST)}…` : term;
