import { decode } from './LDUrlUtilities';

export type PathParams = Record<string, string>;

export type PathPattern = {
  /** The text the pattern was made from. */
  path: string;
  /** The values of the ":" segments, or nothing when the path as a whole doesn't match. */
  test(path: string): PathParams | undefined;
};

const segmentsOf = (path: string) => path.split('/').filter(Boolean);

/** "search/:id/:vertical?" matches "/search/5/" and "search/5/cars"; only the last parameter may be absent. */
export function compilePathPattern(pattern: string): PathPattern {
  const expected = segmentsOf(pattern);
  const required = expected.at(-1)?.endsWith('?') ? expected.length - 1 : expected.length;

  return {
    path: pattern,
    test(path) {
      const segments = segmentsOf(path);
      if (segments.length < required || segments.length > expected.length) return undefined;
      const params: PathParams = {};
      for (const [index, segment] of segments.entries()) {
        const part = expected[index] ?? '';
        if (part.startsWith(':')) params[part.replace(/^:|\?$/g, '')] = decode(segment);
        else if (part !== segment) return undefined;
      }
      return params;
    },
  };
}
