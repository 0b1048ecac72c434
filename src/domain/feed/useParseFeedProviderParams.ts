import { getFeedContentType, type SearchParamUpdates, withoutEmptyValues } from './searchParams';

/** Tells what is searched for from the entries that steer the search. */
export function useParseFeedProviderParams(params: SearchParamUpdates = {}) {
  const { refreshToken, userSearchId, ...externalParams } = withoutEmptyValues(params);
  return {
    refreshToken,
    userSearchId,
    externalParams,
    feedContentType: getFeedContentType(externalParams),
  };
}
