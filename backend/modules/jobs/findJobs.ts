import { JobsCategoryMap } from '@/config/JobsCategoryMap';
import { baseForm, contentWords, splitWords } from '../search/words';
import { EMPLOYMENT_TYPES, type Job } from './job';

const WEIGHTS = { title: 8, facts: 4, text: 1 };
const SHORTEST_BEGINNING = 3;
const MOST_RELATED = 5;

/** How well a job fits what was typed; 0 if it doesn't. Of several wishes, divided by commas, one is enough. */
export function scoreJob(job: Job, keyword: string): number {
  const weights = weighWords(job);
  const wishes = keyword.split(',').map((wish) => contentWords(wish).map(baseForm));
  const scores = wishes
    .filter((words) => words.length > 0)
    .map((words) => {
      const found = words.map((word) => weigh(weights, word));
      return found.includes(0) ? 0 : found.reduce((sum, weight) => sum + weight, 0);
    });
  return Math.max(0, ...scores);
}

/** "deliv" finds a delivery, though not as well as the whole word. */
function weigh(weights: ReadonlyMap<string, number>, word: string) {
  const whole = weights.get(word);
  if (whole || word.length < SHORTEST_BEGINNING) return whole ?? 0;
  const longer = [...weights].filter(([candidate]) => candidate.startsWith(word));
  return Math.max(0, ...longer.map(([, weight]) => weight / 2));
}

function weighWords({ title, company, description, disciplineId, type }: Job) {
  const facts = [company, JobsCategoryMap[disciplineId]?.label, EMPLOYMENT_TYPES[type]].join(' ');
  const parts = [
    [description, WEIGHTS.text],
    [facts, WEIGHTS.facts],
    [title, WEIGHTS.title],
  ] as const;
  return new Map(
    parts.flatMap(([text, weight]) => splitWords(text).map((word) => [baseForm(word), weight] as const)),
  );
}

/** Jobs of the same kind, the likest first. */
export function findSimilarJobs(
  job: Pick<Job, 'id' | 'title' | 'disciplineId'>,
  open: readonly Job[],
): Job[] {
  return open
    .filter(({ id }) => id !== job.id)
    .map((other) => ({ other, score: scoreLikeness(other, job.title, job.disciplineId) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .slice(0, MOST_RELATED)
    .map(({ other }) => other);
}

/** The same discipline counts as much as a word of the title. */
export function scoreLikeness(job: Job, title: string, disciplineId: string | undefined): number {
  const words = new Set(contentWords(job.title).map(baseForm));
  const shared = contentWords(title).filter((word) => words.has(baseForm(word))).length;
  return shared + (job.disciplineId === disciplineId ? 1 : 0);
}
