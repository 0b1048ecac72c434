/** Why a search was started again, as the server is told. */
export enum LDQuerySource {
  ForceOriginal = 'force_original',
  Corrected = 'corrected',
  /** People want the results for what they have typed. */
  ForceOriginalQuery = 'FORCE_ORIGINAL_QUERY',
  /** People take the suggested keyword. */
  CorrectedQuery = 'CORRECTED_QUERY',
  /** People leave the category that the server has chosen. */
  SkipForcedCategory = 'SKIP_FORCED_CATEGORY',
}
