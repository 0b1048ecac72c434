import { formatQuery, parseQuery, type QueryParams, type QueryParamValues } from './LDUrlUtilities';

/** The path followed by the parameters as query. */
function create(path: string, params: QueryParamValues = {}): string {
  const query = formatQuery(params);
  return query ? `${path}?${query}` : path;
}

/** Fills the ":" segments of a pattern. A segment without a value is left out. */
function reverse(pattern: string, params: QueryParamValues = {}): string {
  return pattern.replace(/\/?:(\w+)\??/g, (segment, name: string) => {
    const value = params[name];
    if (value === undefined || value === null || value === '') return '';
    return `${segment.startsWith('/') ? '/' : ''}${encodeURIComponent(String(value))}`;
  });
}

const parseQueryParams = (query?: string | null): QueryParams => parseQuery(query?.replace(/^\?/, '') ?? '');

export const Url = { create, reverse, parseQueryParams };
