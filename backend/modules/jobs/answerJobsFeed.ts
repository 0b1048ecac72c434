import { randomUUID } from 'node:crypto';
import { JobsCategoryMap } from '@/config/JobsCategoryMap';
import { DISTANCE_FILTER_NAME, SORT_FILTER_NAME } from '@/config/searchParameters';
import type { RequestContext } from '../../context';
import { writeCursor } from '../feed/cursor';
import type { FeedRequest } from '../feed/feedRequest';
import { selectionList } from '../feed/filterFields';
import { compareRanks } from '../feed/findListings';
import { DEFAULT_DISTANCE, DISTANCES, readSearchRequest } from '../feed/searchRequest';
import { listings } from '../listings/listings';
import { distanceInMiles } from '../location/geocoder';
import { searchAlerts } from '../search/searchAlerts';
import { jobTile } from './describeJob';
import { scoreJob, scoreLikeness } from './findJobs';
import { EMPLOYMENT_TYPES, type Job } from './job';
import { jobInterests } from './jobInterests';
import { jobs } from './jobs';

const PAGE = 20;
const DISCIPLINE = 'JOB_DISCIPLINE';
const EMPLOYMENT_TYPE = 'employment_type';
const POSTED_WITHIN = 'posted_within';
const ANY = 'any';

const ORDERS = { best: 'Best match', newest: 'Newest first', closest: 'Closest first' } as const;
const AGES = { [ANY]: 'Any time', 1: 'Last 24 hours', 3: 'Last 3 days', 7: 'Last 7 days' };

/** The jobs around somebody, those first that fit what they look for. */
export function answerJobsFeed({ parameters, cursor }: FeedRequest, context: RequestContext) {
  const { world, caller } = context;
  const text = (name: string) => parameters.get(name) ?? '';
  const { keyword, place, miles: reach } = readSearchRequest(parameters, listings(world));
  const isForSimilar = text('QUERY_SOURCE') === 'SIMILAR_JOBS';
  const discipline = text(DISCIPLINE);
  const types = text(EMPLOYMENT_TYPE).split(',').filter(Boolean);
  const days = Number(text(POSTED_WITHIN)) || Number.POSITIVE_INFINITY;
  const order = text(SORT_FILTER_NAME) in ORDERS ? text(SORT_FILTER_NAME) : 'best';
  const interests = caller ? (jobInterests(world).get(caller.id) ?? []) : [];

  const rank = (job: Job, index: number, score: number, miles: number) => {
    const wanted = interests.includes(job.disciplineId) ? 0 : 1;
    const first = { best: [-score, wanted], newest: [], closest: [miles] }[order] ?? [];
    return [...first, -job.posted, index];
  };
  const found = jobs(world)
    .open(caller)
    .map((job, index) => {
      const miles = distanceInMiles(place, job.place);
      const score = isForSimilar ? scoreLikeness(job, keyword, discipline) : scoreJob(job, keyword);
      return { job, miles, score, rank: rank(job, index, score, miles) };
    })
    .filter(({ job, miles, score }) => miles <= reach && (!keyword || score > 0) && isChosen(job));

  function isChosen(job: Job) {
    return (
      (isForSimilar || !discipline || job.disciplineId === discipline) &&
      (types.length === 0 || types.includes(job.type)) &&
      job.posted >= world.clock.now() - days * 86_400_000
    );
  }

  const left = found
    .sort((a, b) => compareRanks(a.rank, b.rank))
    .filter((candidate) => !cursor || compareRanks(candidate.rank, cursor.after) > 0);
  const page = left.slice(0, PAGE);
  const last = left.length > PAGE ? page.at(-1) : undefined;
  const sessionId = cursor?.sessionId ?? randomUUID();
  return {
    looseTiles: page.map(({ job }) => jobTile(job, context)),
    modules: [],
    filters: isForSimilar
      ? []
      : describeFilters({ reach, order, discipline, types, age: text(POSTED_WITHIN) }),
    feedAdditions: [],
    categoryInfo: discipline ? { categoryId: discipline, isForcedCategory: false } : null,
    query: keyword ? { originalQuery: keyword, appliedQuery: keyword } : null,
    searchAlert: caller && searchAlerts(world).describe(caller.id, parameters),
    analyticsData: { searchSessionId: sessionId, searchPerformedEventUniqueId: sessionId },
    pageCursor: last ? writeCursor({ after: last.rank, sessionId, shown: [] }) : null,
    legacyFeedOptions: [],
  };
}

interface Choices {
  reach: number;
  order: string;
  discipline: string;
  types: readonly string[];
  age: string;
}

const disciplines = Object.values(JobsCategoryMap).flatMap((one): [string, string][] =>
  one ? [[one.id, one.label]] : [],
);

const describeFilters = ({ reach, order, discipline, types, age }: Choices) => [
  selectionList({
    targetName: DISTANCE_FILTER_NAME,
    type: 'SLIDER',
    title: 'Distance',
    options: DISTANCES.map((miles) => [String(miles), `${miles} miles`]),
    defaults: [String(DEFAULT_DISTANCE)],
    selected: [String(reach)],
  }),
  selectionList({
    targetName: SORT_FILTER_NAME,
    title: 'Sort by',
    options: Object.entries(ORDERS),
    defaults: ['best'],
    selected: [order],
  }),
  selectionList({
    targetName: DISCIPLINE,
    title: 'Job category',
    options: [[ANY, 'All categories'], ...disciplines.sort(([, a], [, b]) => a.localeCompare(b))],
    defaults: [ANY],
    selected: [discipline || ANY],
  }),
  selectionList({
    targetName: EMPLOYMENT_TYPE,
    type: 'MULTI_SELECTION_LIST',
    title: 'Employment type',
    options: Object.entries(EMPLOYMENT_TYPES),
    selected: types,
  }),
  selectionList({
    targetName: POSTED_WITHIN,
    title: 'Date posted',
    options: Object.entries(AGES).sort(([a], [b]) => (Number(b) || 99) - (Number(a) || 99)),
    defaults: [ANY],
    selected: [age || ANY],
  }),
];
