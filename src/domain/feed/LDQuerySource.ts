/** Query sources: why a search was started again, as the server is told. */
export enum LDQuerySource {
  ForceOriginal = 'force_original',
  Corrected = 'corrected',
  /** Original query: people want the results for what they have typed. */
  ForceOriginalQuery = 'FORCE_ORIGINAL_QUERY',
  /** Corrected query: people take the suggested keyword. */
  CorrectedQuery = 'CORRECTED_QUERY',
  /** Forced category: people leave the one that the server has chosen. */
  SkipForcedCategory = 'SKIP_FORCED_CATEGORY',
}
