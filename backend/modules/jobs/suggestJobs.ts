import { baseForm, splitWords } from '../search/words';
import type { Job } from './job';

const MOST = 8;

/** Titles that begin with what has been typed, or in which a later word does. */
export function suggestJobs(typed: string, open: readonly Job[]) {
  const beginning = splitWords(typed).join(' ');
  if (!beginning) return [];
  // "Server, weekends" is searched for as "server".
  const names = open.map(({ title }) => splitWords(title.split(',')[0] ?? title).join(' '));
  return [...new Set(names)]
    .filter((name) => ` ${name}`.includes(` ${beginning}`) || baseForm(name) === baseForm(beginning))
    .sort((a, b) => Number(b.startsWith(beginning)) - Number(a.startsWith(beginning)))
    .slice(0, MOST)
    .map((label) => ({
      type: 'search',
      label,
      actionPath: `jobsfeed?${new URLSearchParams({ q: label, QUERY_SOURCE: 'jobs' })}`,
    }));
}
